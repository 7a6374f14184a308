type Fields = Record<string, string>

/** What a member can do on a page that is not here: of the network's web host. */
export interface WebButton {
  text: string
  /** Changes the sample world: a path of the web host with its query, which the demo API answers. */
  ask?: (query: Fields) => string
  /** What the real page tells all others, once its server has answered. */
  tell?: (query: Fields, reply: Record<string, unknown>) => { action: string; data?: unknown }
  /** What is new in the member's own record: the host keeps it, and tells all pages. */
  changes?: () => object
  /** An app route or a web address. */
  open?: (query: Fields) => string
  /** The page stays open. */
  stays?: boolean
}

/** Buttons by the path of their page, or the name of their screen. */
export type WebPages = Record<string, readonly WebButton[]>
