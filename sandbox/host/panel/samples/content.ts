/*
 * Pairs each content screen with the one query it is opened with, as a bare string without a title
 * or named states.
 */
import type { ScreenSamples } from '../screens'

/**
 * The number 51301 recurs as id, fid and gid, and some comment screens add a cid to it, so whoever
 * changes it in one line should look at the others that use it.
 */
export const samples: ScreenSamples = {
  MainFeedListV7: '',
  CollectionList: 'id=1&title=周末慢慢读',
  CommentLevel1Page: 'id=51301&ftype=1&pannable=1',
  CommentLevel2Page: 'fid=51301&cid=5130137&level2_titlebar_icon=back',
  CommunityNoticeComment: 'originalNewCnt=3&fr=community_notice',
  CommunityNoticeLike: 'originalNewCnt=12&fr=community_notice',
  InteractionTabsPage: 'type=like',
  ContentSharePanelPage: 'type=feed&id=51301&transparent=1&animation_disabled=1',
  FeedDetailPage: 'id=51301',
  GossipCommentLevel1Page: 'id=51301&pannable=1',
  GossipCommentLevel2: 'gid=51301&cid=513010604&pannable=1',
  FeedNoticeList: 'fr=expand_list_badge',
  FeedSubTabPage: 'custom_sub_tab_name=workplace',
  FeedLikerList: 'fid=51301',
  LiveRoomPage: 'id=1',
  ProfessionFeedList: 'id=1',
  PubDeclarationPage: 'transparent=1&animation_disabled=1',
  PubSettingPage: 'transparent=1&animation_disabled=1',
  WorkplaceHelpPage: 'mid=31',
  WaterfallSubTabPage: 'custom_sub_tab_name=ai_trend',
}
