// A coroutine, or anything else that will have a result. It runs at once until its first wait, and goes on by itself
// when nobody keeps its Task. What it throws reaches whoever awaits it, or else Errors::Lost. Main thread only.
//
// A coroutine takes its arguments by value and is never a lambda with captures: both would be gone after the first
// wait. A reference is only for what surely outlives its last use, such as a local of whoever awaits it.
#pragma once
#include <coroutine>
#include <exception>
#include <memory>
#include <optional>
#include <utility>
#include <variant>
#include <vector>

namespace tasks {

// The part of a task that is the same for every kind of result.
struct Progress {
    ~Progress();
    void End();
    void Await(std::coroutine_handle<> coroutine);
    void ThrowIfFailed();

    bool hasEnded = false, isErrorSeen = false;
    std::exception_ptr error;
    std::vector<unsigned long> waiting;
};

// Keeps a coroutine on the list of those that DropAll ends.
struct Running {
    ~Running();
    void Begin(std::coroutine_handle<> coroutine);

    void* address = nullptr;
};

// Destroys every waiting coroutine without letting it go on, for when the whole game is taken down.
void DropAll();

}  // namespace tasks

template <class T = std::monostate> class Task {
    struct State : tasks::Progress {
        std::optional<T> result;
    };
    template <class Self> struct Promise : tasks::Running {
        Task get_return_object() {
            Begin(std::coroutine_handle<Self>::from_promise(static_cast<Self&>(*this)));
            return Task(state);
        }
        std::suspend_never initial_suspend() { return {}; }
        std::suspend_never final_suspend() noexcept { return state->End(), std::suspend_never(); }
        void unhandled_exception() { state->error = std::current_exception(); }

        std::shared_ptr<State> state = std::make_shared<State>();
    };
    struct ValuePromise : Promise<ValuePromise> {
        void return_value(T value) { this->state->result.emplace(std::move(value)); }
    };
    struct VoidPromise : Promise<VoidPromise> {
        void return_void() { this->state->result.emplace(); }
    };
    explicit Task(std::shared_ptr<State> state) : state(std::move(state)) {}

    std::shared_ptr<State> state;

public:
    using promise_type = std::conditional_t<std::is_same_v<T, std::monostate>, VoidPromise, ValuePromise>;

    // A task that is no coroutine: it ends with the first Finish or Fail.
    Task() : state(std::make_shared<State>()) {}
    void Finish(T result = {}) const {
        if (IsDone()) return;
        state->result.emplace(std::move(result));
        std::shared_ptr(state)->End();
    }
    void Fail(std::exception_ptr error) const {
        if (IsDone()) return;
        state->error = std::move(error);
        std::shared_ptr(state)->End();
    }

    bool IsDone() const { return state->hasEnded; }
    // Of a task that is done. Throws what the task threw.
    T& Result() const { return state->ThrowIfFailed(), state->result.value(); }

    bool await_ready() const { return IsDone(); }
    void await_suspend(std::coroutine_handle<> coroutine) const { state->Await(coroutine); }
    T await_resume() const {
        if constexpr (std::is_copy_constructible_v<T>) return Result();
        else return std::move(Result());
    }
};
