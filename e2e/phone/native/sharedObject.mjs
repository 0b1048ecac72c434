import { createEmitter } from './emitter.mjs';

/** What the app holds of an object on the native side. */
export class SharedObject {
  #emitter = createEmitter();
  addListener(event, hear) {
    return this.#emitter.addListener(event, hear);
  }
  release() {
    this.isReleased = true;
  }
}
