// A phone's screen is as wide as the app.
export {};
