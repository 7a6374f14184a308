/** Until the server's own names are known, these stand for them: nothing else in the app spells them out. */
export const serverPaths = {
  vote: 'feed/v6/content_vote',
  cancelVote: 'feed/v6/cancel_content_vote',
  /** What administrators of a theme do to its posts. */
  operateInTheme: 'feed/v6/operate_theme_feed',
}
