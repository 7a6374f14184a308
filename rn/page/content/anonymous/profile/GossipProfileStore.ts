/*
 * Keeps the state of an anonymous profile, whose header and posts are loaded apart from each
 * other. setCommonReq has to come before getProfile and getGossipList, because both requests read
 * the query it stores; begin may show a known author in the meantime. News from other pages is
 * applied to the header that is shown and to an answer still on its way, so a late answer does not
 * undo it. Posts pass through updateGossipCard, which sets the pin entry in the menu of the
 * member's own.
 */
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { AppConfig } from '@/core/config/AppConfig'
import { askWithNews } from '@/core/events/askWithNews'
import { hearAll } from '@/core/events/broadcastOf'
import { ListRequests } from '@/core/list/ListRequests'
import { type PagesState, StorePages } from '@/core/list/StorePages'
import { err_to_msg } from '@/core/request/RequestError'
import { getResourceUri } from '@/core/share/getResourceUri'
import { changeRecord } from '@/core/store/sharedRecord'
import { formatNum } from '@/core/util/counts'
import { isSameId } from '@/core/util/isSameId'
import { followIdentity } from '@/page/content/anonymous/identity/identityEvents'
import { saveAvatar, saveIntro, saveNickname } from '@/page/content/anonymous/identity/saveIdentity'
import { GossipListStore } from '@/page/content/anonymous/list/GossipListStore'
import type { RemovedEntry } from '@/page/content/anonymous/list/isTargetOf'
import { gossipAuthorFollowed, gossipPinnedInProfile } from '@/page/content/gossip/actions/gossipEvents'
import { pinEntry } from '@/page/content/gossip/actions/profileGossip'
import { getGossipList, getProfileInfo, type ProfileQuery } from '@/page/content/gossip/api/profileApi'
import { gossipShownInProfile } from '@/page/post/actions/gossipBroadcasts'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'
import { FeedIntake } from '@/page/record/feed/FeedIntake'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { Gossip, GossipMenuEntry } from '@/page/record/gossip/Gossip'
import type { GossipId } from '@/page/record/gossip/GossipId'
import type { CommunityInfo, GossipProfileHeader } from '@/page/record/gossip/GossipProfileHeader'
import type { IdentityExpItem } from '@/page/record/gossip/IdentityExpItem'
import KeltoFriend from '@/resource/share/KeltoFriend.png'

interface ShareCard {
  card_title?: string
  card_desc?: string
  card_url?: string
  card_icon?: string
}

export type ProfileGossip = Gossip & {
  /** It stands on top of the profile. */
  is_profile_top?: number
}

/** What other pages change of a header. `change` is told what becomes of the one that is shown or on its way. */
const followHeader = (change: (apply: (header: GossipProfileHeader) => GossipProfileHeader) => void) =>
  hearAll(
    followIdentity(apply =>
      change(header =>
        header.is_owner ? { ...header, community_info_status: apply(header.community_info_status) } : header,
      ),
    ),
    gossipAuthorFollowed.hear(({ guid, follow }) =>
      change(header => (header.guid === guid ? { ...header, follow_status: follow } : header)),
    ),
  )

/** How the posts load stands below them alone. */
const footerOf = (store: PagesState): PagesState => ({
  loaderStatus: 'success',
  // These two are passed on to the real store, so whoever watches it sees them change.
  // loaderStatus above is a plain value of this object: whatever the paging writes to it leaves
  // the status of the header alone.
  get loadMoreStatus() {
    return store.loadMoreStatus
  },
  set loadMoreStatus(status) {
    store.loadMoreStatus = status
  },
  get loaderErrorMsg() {
    return store.loaderErrorMsg
  },
  set loaderErrorMsg(text) {
    store.loaderErrorMsg = text
  },
})

/** An anonymous profile. `loaderStatus` is that of its header, `loadMoreStatus` that of its posts. */
export class GossipProfileStore extends GossipListStore {
  /**
   * Watched by reference alone, so a change has to come as a new object, the way changeInfo and
   * followHeader build it.
   */
  profileInfo?: GossipProfileHeader = undefined
  /** The first page has brought none. */
  isListEmpty = false
  /**
   * Made anew by `show` with each header that passes through it. It stays {} after begin, which
   * sets the header directly.
   */
  shareData: ShareCard = {}
  commonReq: ProfileQuery = {}
  private readonly headers = new ListRequests()

  constructor() {
    super()
    makeObservable(this, { profileInfo: observableRef, isListEmpty: observable })
  }

  readonly setCommonReq = (query: ProfileQuery) => {
    this.commonReq = query
  }

  /** The author as the page was opened with them shows until the profile is here. */
  readonly begin = ({ name: nickname, avatar: avatar_url }: { name?: string; avatar?: string } = {}) => {
    // Without a nickname nothing is set, and the page goes on waiting for getProfile.
    if (!nickname) return
    const community_info_status = { nickname_status: { nickname }, avatar_status: { avatar_url } }
    this.set({ profileInfo: { community_info_status }, loaderStatus: 'success' })
  }

  readonly getProfile = async () => {
    // Only a failed profile goes back to loading. An author shown by begin, or an earlier header,
    // stays in sight while the request runs.
    if (this.loaderStatus === 'error') this.set({ loaderStatus: 'loading' })
    // The answer itself is changed by the news: apply returns a header, and Object.assign writes
    // its fields back into the one that the callback below receives.
    const ask = () =>
      askWithNews(
        () => getProfileInfo(this.commonReq),
        news => followHeader(apply => news(header => Object.assign(header, apply(header)))),
      )
    try {
      return await this.headers.first(ask, header => {
        this.show(header)
        this.set({ loaderStatus: 'success' })
      })
    } catch (error) {
      this.set({ loaderStatus: 'error', loaderErrorMsg: err_to_msg(error, '加载失败') })
    }
  }

  /**
   * Has to be declared before getGossipList below, which reads `posts` while the fields of the
   * instance are being set up.
   */
  private readonly posts = new StorePages(footerOf(this), {
    ask: async page => {
      // Read at the time of each request, so a query set later counts from the next page on.
      const { gossips: list = [], remain } = await getGossipList({ ...this.commonReq, page })
      // After an empty page the next would be empty too.
      return [{ list, remain: list.length > 0 && remain }, page + 1]
    },
    take: ({ list, remain }, isFirst) => {
      // Decided by the first page alone. A later page without posts ends the list but does not
      // make the profile an empty one.
      if (isFirst) this.isListEmpty = list.length === 0
      // An empty page leaves list, page and remain as they are.
      if (list.length === 0) return
      // Has to come before updateGossipCard, which reads this.intake: posts of a reload are then
      // prepared with a fresh intake and not with that of the earlier pages.
      if (isFirst) this.intake = new FeedIntake()
      const posts = this.updateGossipCard(list)
      this.list = isFirst ? posts : [...this.list, ...posts]
      // The number of the page to ask for next: 1 after the first page, 2 after the one that
      // follows.
      this.page = isFirst ? 1 : this.page + 1
      this.remain = Number(remain ?? 0)
    },
  })
  readonly getGossipList = this.posts.startOver

  override readonly loadMoreData = () => {
    // Hands the paging its next page from the fields of this store. With remain 0 there is none,
    // so next is undefined.
    this.posts.next = this.remain ? this.page : undefined
    return this.posts.loadMore()
  }

  override readonly close = () => {
    // Posts and header have requests of their own, so both have to be let go.
    this.posts.close()
    this.headers.drop()
  }

  /** Their author has no way to this page from itself; the member's own can be put on top. */
  readonly updateGossipCard = (gossips: readonly ProfileGossip[]) =>
    this.prepareItems(
      { feeds: gossips.map(post => withPinEntry({ ...post, empid: undefined }) as FeedItem) } as FeedEnvelope,
      this.intake,
    )

  readonly uploadAvatar = (url: string) => saveAvatar(url, this.updateAvatarUrl)
  readonly uploadNickname = (nickname: string) => saveNickname(nickname)
  readonly uploadIntro = (introduction: string) => saveIntro(introduction)

  readonly updateAvatarUrl = (avatar_url: string) => this.changeInfo({ avatar_status: { avatar_url } })
  readonly updateWorkExp = (labels: IdentityExpItem[]) => this.changeInfo({ profession_status: labels })
  readonly updateEduExp = (labels: IdentityExpItem[]) => this.changeInfo({ education_status: labels })

  /** Offers the opposite, once the member follows the post or no longer does. */
  readonly changeFollowContentStatus = (gid: GossipId, entry: GossipMenuEntry) => {
    const post = this.find(gid)
    // The way to the entry is unwill_v2, then the group with this text, then its sub_items. If a
    // step is missing nothing is changed.
    const items = post?.unwill_v2?.items
    const group = items?.find(({ text }) => text === '内容互动')
    const known = group?.sub_items?.find(({ type }) => type === 109 || type === 110)
    if (!post || !known) return
    // Only the entry that was found is replaced, compared by identity, so the order of the menu
    // stays. Group and items are copied on the way, and the record gets the finished result in one
    // assignment.
    const swapped = { ...group, sub_items: group?.sub_items?.map(item => (item === known ? entry : item)) }
    const unwill_v2 = { ...post.unwill_v2, items: items?.map(item => (item === group ? swapped : item)) }
    changeRecord(post, () => (post.unwill_v2 = unwill_v2))
  }

  /** This post stands first now, and no other is on top. */
  readonly changeGossipTopStatus = (gid: GossipId) => {
    const pinned = this.find(gid)
    if (!pinned) return
    // With A on top of A, B, C and B pinned now, A gets 0 and its pin entry back, B gets 1 and
    // loses the entry, and C is skipped because its 0 already fits. The list becomes B, A, C.
    for (const post of this.list as readonly ProfileGossip[]) {
      const is_profile_top = post === pinned ? 1 : 0
      if (Number(post.is_profile_top ?? 0) === is_profile_top) continue
      changeRecord(post, () => Object.assign(post, withPinEntry({ ...post, is_profile_top })))
    }
    this.set({ list: [pinned as FeedItem, ...this.list.filter(post => post !== pinned)] })
  }

  override deleteGossip(target: RemovedEntry) {
    // The length before the removal tells a list that has just lost its last post from one that
    // was empty all along, for which nothing is to be done.
    const { length } = this.list
    super.deleteGossip(target)
    if (length === 0 || this.list.length > 0) return
    // Further pages may still hold posts, so the first is asked for again. The profile counts as
    // empty only when nothing remains on the server either.
    if (this.remain) this.getGossipList()
    else this.set({ isListEmpty: true })
  }

  /**
   * Gives the inherited loading an empty envelope, as the posts of a profile come through `posts`.
   */
  protected override askPage = async (): Promise<FeedEnvelope> => ({})

  protected override draws() {
    return true
  }

  protected override listenBesides() {
    return hearAll(
      super.listenBesides(),
      followHeader(apply => {
        // Before there is a header nothing is shown to change; an answer on its way gets the same
        // news in getProfile.
        if (this.profileInfo) this.show(apply(this.profileInfo))
      }),
      gossipShownInProfile.hear(({ gid, show }) => {
        // Concerns the member's own profile alone. A post shown anew is fetched with the first
        // page, as only its id is at hand here, while a hidden one can be taken out of the list
        // directly.
        if (!this.profileInfo?.is_owner) return
        if (show) this.getGossipList()
        else this.deleteGossip({ id: gid })
      }),
      gossipPinnedInProfile.hear(({ gid }) => this.changeGossipTopStatus(gid)),
    )
  }

  private find(gid: GossipId) {
    return this.list.find(({ id }) => isSameId(id, gid)) as ProfileGossip | undefined
  }

  private changeInfo(fields: Partial<CommunityInfo>) {
    const { profileInfo } = this
    // Merges one level deep: a new avatar_status replaces the old one whole, while nickname_status
    // and the other fields stay.
    this.show({ ...profileInfo, community_info_status: { ...profileInfo?.community_info_status, ...fields } })
  }

  private show(profileInfo: GossipProfileHeader) {
    this.shareData = shareCardOf(profileInfo)
    this.set({ profileInfo })
  }

  private set(fields: Partial<GossipProfileStore>) {
    // Several fields change in one action, so observers do not run between them.
    runInAction(() => Object.assign(this, fields))
  }
}

function withPinEntry(post: ProfileGossip): ProfileGossip {
  if (!post.is_my_gossip) return post
  // The entry is taken out first and put back only for a post that is not on top. Applying this
  // twice therefore never leaves two of them.
  const items = (post.unwill_v2?.items ?? []).filter(({ type }) => type !== pinEntry.type)
  return { ...post, unwill_v2: { ...post.unwill_v2, items: post.is_profile_top ? items : [pinEntry, ...items] } }
}

function shareCardOf({ community_info_status, author_stats, guid = '' }: GossipProfileHeader = {}): ShareCard {
  // Every part may be missing. An empty nickname or avatar_url falls back like a missing one, and
  // a count of 0 drops out of the description: with likes but no followers it holds the likes
  // alone, without a comma.
  const { nickname_status, avatar_status } = community_info_status ?? {}
  const { likes, follow_me } = author_stats ?? {}
  return {
    card_title: `${nickname_status?.nickname || '匿名用户'}的栖栖创作主页`,
    card_desc: [likes && `${formatNum(likes)}个赞`, follow_me && `${formatNum(follow_me)}个粉丝`]
      .filter(Boolean)
      .join('，'),
    card_url: `${AppConfig.node}n/content/gossip-profile/${encodeURIComponent(guid)}`,
    card_icon: avatar_status?.avatar_url || getResourceUri({ url: KeltoFriend }),
  }
}
