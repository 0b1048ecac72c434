// In a browser gestures come along with the first screen that has any.
