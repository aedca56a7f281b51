/** What Node's engine knows and those of phones may not, by its owner. */
const newMethods = {
  Array: 'fromAsync',
  'Array.prototype': 'toReversed toSorted toSpliced with',
  Intl: 'DisplayNames DurationFormat ListFormat Locale PluralRules RelativeTimeFormat Segmenter',
  Map: 'groupBy',
  Object: 'groupBy',
  Promise: 'try withResolvers',
  'Set.prototype': 'difference intersection isDisjointFrom isSubsetOf isSupersetOf symmetricDifference union',
  'String.prototype': 'isWellFormed toWellFormed',
  '[].values().__proto__.__proto__': 'drop every filter find flatMap forEach map reduce some take toArray',
};

/** A script that takes these methods from the engine which runs it. */
export const forgetNewMethods = Object.entries(newMethods)
  .flatMap(([owner, names]) => names.split(' ').map((name) => `delete ${owner}.${name};`))
  .join('\n');
