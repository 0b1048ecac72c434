/** Styles move by transitions (`transitionProperty`), never by keyframes (`animationName`). */
export default class CSSAnimationsManager {
  update() {}
  unmountCleanup() {}
}
