/**
 * What a screen is opened with from the panel, by area: a query, or a whole route. One line for each screen; a
 * registered screen without one stands under 其他.
 */
export const samples: Record<string, Record<string, string>> = {
  内容: {
    MainFeedListV7: '',
    FeedDetailPage: 'id=51301',
  },
  开发: {
    CoreChecks: '',
    KitPage: '',
    PictureHeadPage: '',
    TabListsPage: '',
  },
}
