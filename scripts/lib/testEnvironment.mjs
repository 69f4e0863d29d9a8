import PhoneEnvironment from 'jest-expo/src/preset/nativeEnvironment.js';

/**
 * What a file of tests has planned for later ends with it: the app asks for what is missing for as long as it runs, and the tests
 * would never end.
 */
export default class extends PhoneEnvironment {
  #timers = new Set();
  #isOver = false;

  constructor(config, context) {
    super(config, context);
    for (const name of ['setTimeout', 'setInterval']) {
      const start = this.global[name];
      this.global[name] = (...plan) => {
        const timer = start(...plan);
        if (this.#isOver) clearTimeout(timer);
        else this.#timers.add(timer);
        return timer;
      };
    }
  }

  async teardown() {
    this.#isOver = true;
    for (const timer of this.#timers) clearTimeout(timer);
    await super.teardown();
  }
}
