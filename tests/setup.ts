// A fixed zone makes day rules repeatable; tests of other zones start a process of their own.
export {};
