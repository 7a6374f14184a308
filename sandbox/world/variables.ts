/** The remote variables that somebody has set, as the server sends them. Of the others it says nothing. */
export const variables: Record<string, string | number> = {
  KT_41513_recruiter_search_key_words_list: 1,
  KT_50686_ali_pay_effect: '1',
  home_feed_list_style_6_new: '1',
  company_feed_list_style_6: '0',
  business_card_tag: '1',
  has_user_hierarchy: 1,
  member_network_entrance: 'show',
  connections_tab_member: '1',
  selected_new: 1,
  network_tab_guide_top_tips_text_1: '添加@位好友，解锁人脉',
  network_tab_guide_test_01: 'b',
  network_feed_birthday_v3: '1',
  search_show_tags: '1',
  'recent_communication_optimization2.0': '1',
}
