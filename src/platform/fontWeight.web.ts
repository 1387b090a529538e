/**
 * CSS takes numeric font weights, so no version check is needed.
 */
export const takesExactWeights = true;
