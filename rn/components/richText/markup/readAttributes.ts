/** A value may stand apart from its name, but where the next pair follows there is none: `v= token=a`. */
const attribute = /([^\s=/>]+)(?:\s*=(?!\s+\w+\s*=)\s*(?:"([^"]*)"|'([^']*)'|([^\s>]+)))?/g

/** The attributes of an opening tag, in the order in which they stand there. A bare name has no value. */
export const readAttributes = (tag: string): [name: string, value?: string][] =>
  Array.from(tag.matchAll(attribute), ([, name = '', inDouble, inSingle, bare]) => [
    name.toLowerCase(),
    inDouble ?? inSingle ?? bare,
  ])
