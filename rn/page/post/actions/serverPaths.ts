/** Until the server's own names are known, these stand for them: nothing else in the app spells them out. */
export const serverPaths = {
  vote: 'feed/v6/content_vote',
  cancelVote: 'feed/v6/cancel_content_vote',
  /** What the menu of a post's page offers. */
  moreMenu: 'feed/v6/more_menu',
  /** What administrators of a theme do to its posts. */
  operateInTheme: 'feed/v6/operate_theme_feed',
  hotListTips: 'feed/v6/hot_list_tips',
  publishEntrance: 'feed/v6/publish_entrance',
  /** What stands above the feed of the network tab. */
  topCard: 'feed/v6/top_card',
  /** Whether a new member is first asked for interests. */
  onboardingStatus: 'feed/v6/onboarding_status',
  /** The head of a theme's page, and its posts. */
  themePage: 'feed/v6/theme_page',
  themeFeeds: 'feed/v6/theme_feeds',
  /** The moods to choose from. */
  moodConfig: 'feed/v6/mood_config',
}
