/** Ours until the server's own are known. */
export const circlePaths = {
  combinedEntrances: 'go_gossip_zephrin/external/v2/combo_circle_entrance_list',
  userSubscribe: 'go_gossip_zephrin/external/v2/circle/user_subscribe',
  newEntrant: 'go_gossip_zephrin/external/v2/circle/check_new_entrant',
  circleTopics: 'gossip/v3/circle_topics',
  aiPostConfig: 'go_gossip_zephrin/external/v2/circle/ai_post_config',
  openWish: 'go_gossip_zephrin/external/v2/get_open_wish_card',
  wishMarquee: 'go_gossip_zephrin/external/v2/get_wish_marquee',
  internWishMarquee: 'go_gossip_zephrin/external/v2/intern/get_wish_marquee',
  combinedBehavior: 'go_gossip_zephrin/external/v2/combo_circle_behavior',
  exposureEducation: 'go_gossip_zephrin/external/v2/intern/exposure_edu_status',
  exposureOffer: 'go_gossip_zephrin/external/v2/intern/exposure_after_publish',
  exposureConfirmed: 'go_gossip_zephrin/external/v2/intern/exposure_confirm',
  exposedPosts: 'go_gossip_zephrin/external/v2/intern/expose_posts',
  ownExposedPosts: 'go_gossip_zephrin/external/v2/intern/my_expose_posts',
  recruitingPosts: 'go_gossip_zephrin/external/v2/intern/recruit_posts',
  otherHotPosts: 'go_gossip_zephrin/external/v2/other_hot_circle_feeds',
} as const
