// A browser brings all of Intl along.
