/** What the comments of a page belong to, as requests name it: a post, or an anonymous one. */
export type CommentedContent = { fid: string; gid?: undefined } | { gid: string; fid?: undefined }

export const idOf = ({ fid, gid }: CommentedContent) => Number(fid ?? gid) || 0
/** The same as numbers. */
export const folded = (content: CommentedContent) =>
  content.gid === undefined ? { fid: idOf(content) } : { gid: idOf(content) }

export const typeOf = ({ gid }: CommentedContent) => (gid === undefined ? 'feed' : 'gossip')
