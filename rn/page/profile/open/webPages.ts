/*
 * Describes pages of the web host as plain data and turns each description into a function that
 * opens it. A function in `webPages` only works out the path, query, title and pings from its
 * arguments; `opens` wraps it and does the recording and navigating in a fixed order. A
 * description of `undefined` means that the page is not offered, and then nothing is recorded
 * either. To add a page, write its description and leave the effects to `opens`.
 */
import { toJson } from '@/core/host/Json'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { flag } from '@/core/record/values'
import { isSameId } from '@/core/util/isSameId'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import { LEVEL_HOME_STYLE_NAME_LIST, MEMBER_HOME_STYLE_NAME_LIST } from '@/page/person/skins'
import type { OnProfile, PingParams, ProfileProps } from '@/page/profile/open/ProfileProps'

interface WebPage {
  path: string
  query?: object
  title?: string
  /**
   * Passed on as it is, so a page that leaves it out hands `undefined` to `openNodePage`, which is
   * not the same as `false`.
   */
  flag?: boolean
  /** Handed to the page beside its address. */
  data?: object
  /** What is recorded. */
  ping?: PingParams
  /** The same, once the page is on its way. */
  pingAfter?: PingParams
}

/** Opens the page, unless the description says that there is none for this member. */
const opens =
  <Args extends unknown[]>(describe: (...args: Args) => WebPage | undefined) =>
  (...args: Args) => {
    // The description is worked out once per call, before any effect, so it should have none of
    // its own. The order after that is fixed: `ping`, the opening, `pingAfter`.
    const page = describe(...args)
    if (!page) return
    const { path, query, title, flag, data, ping, pingAfter } = page
    if (ping) contact_detail_new_ping(ping)
    // `data` travels as JSON text, so only what JSON can carry reaches the page.
    openNodePage(path, query, { title, flag, data: data && toJson(data) })
    if (pingAfter) contact_detail_new_ping(pingAfter)
  }

interface Judge extends OnProfile {
  /**
   * Missing counts as `curWork`. In `openJudgeList` the value `education` also changes the title.
   */
  expType?: string
  itemId?: string | number
  /**
   * Read by `openJudgeLog` alone; `openJudgeList` leaves it out of its query.
   */
  trackable_token?: string
  /** The page begins with a word on what it is for. */
  needAlert?: boolean
}

/**
 * Both callers default `needAlert` to true, so the text is asked for unless `false` is passed.
 */
const guideType = (needAlert: boolean) => (needAlert ? 'judgeText' : '')

interface AuthIdentity {
  from?: string
  fromChain?: string
  pingParams?: PingParams
  /**
   * Appended to the word `text`: 2 becomes `text2`, and a missing value leaves plain `text`.
   */
  abText?: string | number
  realname?: string
  gender?: string | number
  /**
   * Inside `openAuthIdentity` this field hides the function of the same name; the caller's string
   * goes into the query unchanged.
   */
  guideType?: string
}

/**
 * The id goes into the path and the author's id into the record, but the whole object is handed
 * over as `data`, further fields included.
 */
interface Evaluation {
  id?: string | number
  src_user?: { id?: string | number }
}

interface ExpFriends extends OnProfile {
  item?: { friends?: { stdname?: string } }
  isEdu?: boolean
}

/** 0 for a look that the member may have no more. */
function skinType({ card: { mem_st, vip_status } = {}, memlist }: ProfileProps) {
  // Without member data the style name is empty and the style itself `undefined`.
  const { home_style, home_style_name = '' } = memlist?.mem_info?.member ?? {}
  // Each list depends on its own status: a look from the member list needs `mem_st` 1, one from
  // the level list `vip_status` 1. With `mem_st` 0 and `vip_status` 1, a member look yields 0
  // while a level look keeps its `home_style`. A missing status counts as lost.
  const isLost =
    (mem_st !== 1 && MEMBER_HOME_STYLE_NAME_LIST.includes(home_style_name)) ||
    (vip_status !== 1 && LEVEL_HOME_STYLE_NAME_LIST.includes(home_style_name))
  return isLost ? 0 : home_style
}

/** The profile's ways to pages of the web host. */
export const webPages = {
  openDirectChat: opens(({ card }: ProfileProps = {}, query: object = {}) => ({
    path: 'jobs/b/new_direct_chat',
    query: { fr: 'jobDetail', role: 'candidate', u2: card?.id, ...query },
    title: '求职立即沟通',
  })),

  openMyQrCode: opens(({ card, mycard }: ProfileProps = {}) => ({
    path: 'profile/card',
    query: { dstu: mycard?.id, trackable_token: card?.trackable_token },
    title: '我的二维码',
    ping: { event_name: 'profile_detail_my_qr_code_click' },
  })),

  openMemberCenter: opens(
    ({
      title = '会员中心',
      fr = '',
      show_modal_type = '',
      pingParams,
    }: {
      title?: string
      /**
       * Put into the path unescaped: `a&b=1` gives `uh_memlist?fr=a&b=1&show_modal_type=`, so `b`
       * arrives as a field of its own. Escaping it would break such callers.
       */
      fr?: string
      show_modal_type?: string | number
      /**
       * Copied before it is recorded, so the caller's object is not the one handed on.
       */
      pingParams?: PingParams
    }) => ({
      // Some hand over further fields after `fr`.
      path: `uh_memlist?fr=${fr}&show_modal_type=${show_modal_type}`,
      title,
      ping: pingParams && { ...pingParams },
    }),
  ),

  openInfluence: opens(({ isMe, mycard }: ProfileProps, force = false) =>
    isMe || force
      ? {
          path: 'contact/rank_detail',
          query: { u2: mycard?.encode_ktid || mycard?.ktid, time: 'year', rank_type_v2: 'pf' },
          title: `${mycard?.name ?? ''}的行业影响力`,
          ping: { event_name: 'profile_detail_rank_number' },
        }
      : undefined,
  ),

  openVisitPage: opens(({ isMe }: ProfileProps, query: object = {}, force = false) =>
    isMe || force
      ? {
          path: 'contact/visit_history',
          query: { count: 0, density: 3, ...query },
          title: '访客',
          flag: false,
          ping: { event_name: 'profile_visit_count_button_click' },
        }
      : undefined,
  ),

  openChangeSkin: opens((profile: ProfileProps) => {
    // Needed beside `isMe`, because the query names the present look. `skinName` still tells it
    // when `skinType` has given 0 for a look that was lost.
    const member = profile.memlist?.mem_info?.member
    return profile.isMe && member
      ? {
          path: 'n/pn/skin',
          query: { type: skinType(profile), skinName: member.home_style_name, newStyle: 1 },
          title: '修改主页背景',
          pingAfter: { event_name: 'profile_detail_menu_change_skin' },
        }
      : undefined
  }),

  openSaabPage: opens((src_fame_type?: string | number, dst_fame_type?: string | number) => ({
    path: isSameId(src_fame_type, dst_fame_type) ? 'contact/saab_profile' : 'contact/saab_intro',
    query: { src_fame_type, dst_fame_type },
    flag: false,
  })),

  openCommentDetail: opens((evaluation: Evaluation, from?: string) => ({
    path: `contact/comment_detail/${evaluation.id}`,
    title: '点评详情',
    data: { evaluation },
    pingAfter: { event_name: 'profile_detail_comments_detail', commentUid: evaluation.src_user?.id, from },
  })),

  openAuthIdentity: opens(
    ({
      from = 'Profile_open',
      fromChain = 'profile_detail_id',
      pingParams,
      abText = '',
      realname,
      gender,
      guideType,
    }: AuthIdentity) => ({
      path: 'contact/auth_identity',
      query: {
        page: 'facepp_2',
        title: '职业身份认证',
        from,
        fromchain: fromChain,
        abText: `text${abText}`,
        realname,
        gender,
        guideType,
      },
      title: '职业身份记录',
      ping: pingParams,
    }),
  ),

  openProfileHistory: opens(
    ({
      basicData,
      custom_target = '',
      pingParams,
      trackable_token,
    }: OnProfile & { custom_target?: string; trackable_token?: string } = {}) => ({
      path: 'profile/profile_history',
      query: {
        custom_target,
        from: 'profile_detail',
        fromchain: 'profile_detail',
        trackable_token,
        dstu: basicData?.card?.id,
      },
      title: '职业身份记录',
      ping: pingParams,
    }),
  ),

  openJudgeList: opens(({ expType = 'curWork', itemId, pingParams, needAlert = true }: Judge) => ({
    path: 'contact/auth_guide',
    query: { expType, itemId, from: 'profile_detail_other', guideType: guideType(needAlert) },
    title: expType === 'education' ? '教育经历认证' : '职业经历认证',
    ping: pingParams,
  })),

  openJudgeLog: opens(
    ({ basicData, expType = 'curWork', itemId, trackable_token, pingParams, needAlert = true }: Judge) => ({
      path: 'profile/auth',
      query: {
        expType,
        itemId,
        from: 'profile_detail',
        guideType: guideType(needAlert),
        trackable_token,
        dstu: basicData?.mycard?.id,
      },
      title: '我的认证记录',
      ping: pingParams,
    }),
  ),

  openExpJudge: opens(
    ({ basicData, expId, cur, pingParams }: OnProfile & { expId?: string | number; cur?: unknown }) => ({
      path: 'profile/auth_exp',
      query: {
        itemId: expId,
        itemType: flag(cur) ? 'curWork' : 'work',
        trackable_token: basicData?.card?.trackable_token,
        dstu: basicData?.card?.id,
      },
      flag: false,
      ping: pingParams,
    }),
  ),

  openTagsPage: opens(({ basicData, pingParams, from }: OnProfile & { from?: string }) => ({
    path: 'tag/user_tag',
    query: { tagu: basicData?.card?.encode_ktid, use_webkit: 1, from },
    title: basicData?.isMe ? '职业标签' : `${basicData?.card?.name ?? ''}的职业标签`,
    ping: pingParams,
  })),

  openExpFriendPage: opens(({ basicData, item, isEdu }: ExpFriends) => {
    // Without a card both are `undefined`, and the general title is used.
    const { id, name } = basicData?.card ?? {}
    const stdname = item?.friends?.stdname ?? ''
    // With the name 小林 and the `stdname` 鹿栈 this gives 小林在鹿栈的好友. The page gets the same words in
    // its query and as its title.
    const title = name ? `${name}在${stdname}的好友` : '他的好友'
    return {
      path: 'contact/card_lst',
      query: { type: isEdu ? 'education_card' : 'work_card', stdname, u2: id, title },
      title,
    }
  }),
}
