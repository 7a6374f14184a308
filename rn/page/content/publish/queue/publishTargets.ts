/** The containers and targets under which the host files posts that are on their way. */
export const publishTargets = {
  MainPublishContainer: '-1001',
  MainPublishTarget: 'publish_feed_v5',

  GossipPublishContainer: '-1002',
  GossipPublishTarget: 'gossip',
  /** Anonymous posts that lists get as they were composed. */
  ComposedPublishTarget: 'post_pub',

  // These have to equal the host's, which the deployment knows.
  MainTemplatePublishContainer: '-1003',
  TemplatePublishTarget: 'publish_template_feed',
  ContentPublishContainer: '-1004',
  ContentPublishTarget: 'publish_content',
  InternalJobTarget: 'publish_internal_job',
  AIFeedPublishTarget: 'publish_ai_feed',

  AiTrendPublishTarget: 'post_pub_ai_trend_list',
  AlumniCirclePublishTarget: 'alumni_circle_post_pub',
  TopicPublishTarget: 'topic_detail_post_pub',

  FRIEND_FEED_NEW_PUB_CONTAINER_ID_NORMAL_FEED: '-2001',
  FRIEND_FEED_NEW_PUB_TARGET_NORMAL_FEED: 'publish_friend_feed',
  MemberSaleTarget: 'member_sale_feed',
  FRIEND_FEED_NEW_PUB_CONTAINER_ID_QA: '-2002',
  FRIEND_FEED_NEW_PUB_TARGET_QA: 'publish_friend_topic',
} as const

/** Of anonymous posts in a circle. The list that has opened the editor takes the finished post by it. */
export const circlePublishTarget = 'company_add_gossip2'
