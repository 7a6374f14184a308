/** Of a run: names in lower case, values as written. A bare name has an empty value. */
export type Attributes = Record<string, string | number | undefined>

export interface TextLeaf {
  type: 'text'
  text: string
}

export interface Run {
  type: 'dref'
  attributes: Attributes
  children: MarkupNode[]
}

/** An emoji. */
export interface InlineImageLeaf {
  type: 'image'
  imageUrl: string
  /** As the text writes it: "[微笑]". */
  code: string
  attributes: Attributes
}

export interface WebUrlLeaf {
  type: 'url'
  url: string
  attributes: Attributes
}

export type MarkupNode = TextLeaf | Run | InlineImageLeaf | WebUrlLeaf

export interface MarkupTree {
  type: 'root'
  /** Of a text that is one run: its attributes. */
  attributes?: Attributes
  children: MarkupNode[]
}
