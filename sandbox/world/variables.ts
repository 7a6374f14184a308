/** The remote variables that somebody has set, as the server sends them. Of the others it says nothing. */
export const variables: Record<string, string | number> = {
  home_feed_list_style_6_new: '1',
  company_feed_list_style_6: '0',
  business_card_tag: '1',
  has_user_hierarchy: 1,
}
