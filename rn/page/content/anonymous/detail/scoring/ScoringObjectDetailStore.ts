import { isEqual, pick } from 'es-toolkit'
import { action, makeObservable, observable, runInAction } from 'mobx'
import { besideRecord } from '@/core/list/besideRecord'
import { changeRecord } from '@/core/store/sharedRecord'
import { askForPost } from '@/page/content/anonymous/detail/askForPost'
import { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import { openedGossip } from '@/page/content/anonymous/detail/openedGossip'
import { ownScore } from '@/page/content/anonymous/scoring/scoreTexts'
import { tellObjectScored } from '@/page/content/anonymous/scoring/scoringNews'
import { pickHint, SCORE_GOSSIP_COMMENT_HINTS } from '@/page/content/comment/identity/commentHints'
import { CommentUserNameType, getDefaultName } from '@/page/content/comment/userNames'
import type { GossipHeader } from '@/page/content/gossip/api/getDetailHeaderApi'

type HeaderParams = Parameters<typeof askForPost>[0]

/** The state of one open page with something that members score. */
export class ScoringObjectDetailStore extends GossipDetailStore {
  override readonly type = 'scoring_object_detail'
  webcid = ''
  /** Of the theme. */
  subjectId = ''
  override currentMyScore = 0
  fr = ''

  constructor() {
    super()
    makeObservable(this, {
      webcid: observable,
      subjectId: observable,
      currentMyScore: observable,
      fr: observable,
      setFr: action,
      setWebcid: action,
      setSubjectId: action,
      setCurrentMyScore: action,
      initCurrentMyScore: action,
      updateMyScore: action,
      initScoringObjectPlaceholder: action,
    })
  }

  /** Members score under their nickname. What is disputed is answered under the real name. */
  override get currentUserName() {
    const { curReplayUserNames: names } = this
    const { is_freeze, is_company_complaint } = this.gossipData
    const { realName, nickname } = CommentUserNameType
    const wanted = is_freeze || is_company_complaint ? realName : nickname
    return names.find(({ username_type }) => username_type === wanted) ?? getDefaultName(names)
  }

  override get offeredUserNames() {
    const { currentUserName: name } = this
    return name ? [{ ...name, is_default: 1 }] : []
  }

  setFr(fr: string) {
    this.fr = fr
  }

  setWebcid(webcid: string) {
    this.webcid = webcid
  }

  setSubjectId(subjectId: string) {
    this.subjectId = subjectId
  }

  override initPlaceholder() {
    this.initScoringObjectPlaceholder()
  }

  initScoringObjectPlaceholder() {
    this.defaultPlaceholder = pickHint(SCORE_GOSSIP_COMMENT_HINTS)
    this.commentPlaceholder = this.defaultPlaceholder
  }

  /** The member has chosen a score, and not sent it yet. */
  setCurrentMyScore(score: number) {
    this.currentMyScore = score
  }

  /** What was chosen and not sent gives way to the score that the member has given. */
  override initCurrentMyScore() {
    this.currentMyScore = ownScore(this.gossipData)
  }

  updateMyScore(score: number) {
    const { gossip: post } = this.headerData
    if (!post) return
    changeRecord(post, () => (post.my_score = score))
    this.currentMyScore = score
  }

  readonly getScoringObjectDetailHeader = async (params: HeaderParams): Promise<GossipHeader> => {
    const reply = await this.getDetailHeader(params)
    const { gossip: post } = reply
    const local_url = openedGossip(this.context?.req.data)?.pics?.[0]?.local_url
    const [cover, ...others] = post?.pics ?? []
    // The server's copy of a new cover takes a while to be there.
    if (post && cover && local_url) {
      post.pics = [{ ...cover, local_url }, ...others]
      // One that was overtaken is not shown.
      if (this.headerData === reply) runInAction(() => (this.headerData = { ...reply }))
    }
    // The member may be about to give another one.
    if (this.keyboardPanelVisible === 'none') this.initCurrentMyScore()
    return reply
  }

  /** What the scores come to after the member has given one, or has taken it back. Every other page learns of it. */
  readonly renewScore = besideRecord(askForPost, reply => {
    const { gossipData: post, subjectId } = this
    const block = reply?.gossip?.scoring_object
    if (!block || isEqual(pick(block, scores), pick(post.scoring_object ?? {}, scores))) return
    const { my_score = 0, final_score, interact_uv } = block
    changeRecord(post, () => (post.scoring_object = block))
    this.updateMyScore(my_score)
    tellObjectScored({
      subjectId: subjectId || block.subject_gid,
      objectId: post.id,
      ...{ my_score, final_score, interact_uv },
    })
  })
}

const scores = ['my_score', 'final_score', 'interact_uv'] as const
