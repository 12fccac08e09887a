export type Digit = '0' | '1' | '2' | '3' | '4' | '5' | '6' | '7' | '8' | '9';

/** What a key of the number pad stands for. */
export type KeySymbol = Digit | 'delete';
