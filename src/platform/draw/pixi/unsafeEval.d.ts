/**
 * Declares the module without types, so that importing it passes the type checker.
 */
declare module 'pixi.js/unsafe-eval';
