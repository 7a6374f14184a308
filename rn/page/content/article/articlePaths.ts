/** Paths of the open-API host that are ours until the server's own are known. */
export const articlePaths = {
  /** Whether the member recommends an article. */
  recommend: 'feed/v6/headline/recommend_article',
  /** A label that the member gives it. */
  addLabel: 'feed/v6/headline/add_label',
  /** Those of a member, or those that the member may like to read. */
  list: 'feed/v6/headline/list',
}
