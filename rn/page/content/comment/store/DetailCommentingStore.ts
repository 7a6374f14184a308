import { action, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { ListRequests } from '@/core/list/ListRequests'
import { fetchResourcesApi } from '@/page/ad/fetchResourcesApi'
import type { ResourceSlot } from '@/page/ad/ResourceSlot'
import { fetchGuideComments } from '@/page/content/comment/guide/aiCommentApi'
import { getGuideComments } from '@/page/content/comment/guide/getGuideComments'
import type { ReplyTarget } from '@/page/content/comment/store/CommentHost'
import { CommentingStore } from '@/page/content/comment/store/CommentingStore'
import type { SupplementDraft, SupplementPromptDraft } from '@/page/content/comment/supplement/SupplementDraft'

/** A ready-made comment on its way into the input. */
export interface AiGuideDraft {
  text: string
  position: number
}

/** Where the content stands above its comments: a comment can explain a vote, or begin with a ready-made text. */
export abstract class DetailCommentingStore extends CommentingStore {
  guideComments: readonly string[] = []
  flowGuideComments: readonly string[] = []
  aiGuideDraft: AiGuideDraft | null = null
  /** What the member voted for, and may say more about. */
  supplementPromptDraft: SupplementPromptDraft | null = null
  /** They are saying it. */
  supplementDraft: SupplementDraft | null = null
  /** What is offered under the content. */
  resourceSlots: readonly ResourceSlot[] = []
  /** 0 is right under it. */
  resourcePosition = 0
  resourceLoaderStatus: 'fetching' | 'success' | 'error' = 'fetching'
  private readonly slotRequests = new ListRequests()
  /** Only the newest answer counts. */
  private aiGuideRequestVersion = 0

  constructor() {
    super()
    makeObservable(this, {
      guideComments: observableRef,
      flowGuideComments: observableRef,
      aiGuideDraft: observableRef,
      supplementPromptDraft: observableRef,
      supplementDraft: observableRef,
      resourceSlots: observableRef,
      resourcePosition: observable,
      resourceLoaderStatus: observable,
      fetchResources: action,
      selectAiGuide: action,
      clearAiGuideDraft: action,
      hideAiGuide: action,
      setSupplementPromptDraft: action,
      enterSupplementMode: action,
      clearSupplementDraft: action,
      toggleSupplementDraftChecked: action,
    })
  }

  /** 1 for a post, 2 for an anonymous one. */
  protected abstract readonly contentType: 1 | 2

  async fetchGuideComments(content_id: number) {
    this.aiGuideRequestVersion += 1
    const version = this.aiGuideRequestVersion
    const none = { guideComments: [], flowGuideComments: [] }
    const asked = fetchGuideComments({ content_id, content_type: this.contentType })
    const guides = await asked.then(getGuideComments, () => none)
    if (version === this.aiGuideRequestVersion) runInAction(() => Object.assign(this, guides))
  }

  async fetchResources(content_id: number | string, src_biz_scene = '') {
    this.resourceLoaderStatus = 'fetching'
    try {
      await this.slotRequests.first(
        () => fetchResourcesApi({ content_type: this.contentType, flow_type: 1, content_id, src_biz_scene }),
        action(({ resourceSlots = [], pos = 0 }) => {
          this.resourceLoaderStatus = 'success'
          this.resourceSlots = resourceSlots
          this.resourcePosition = pos
        }),
      )
    } catch (error) {
      runInAction(() => (this.resourceLoaderStatus = 'error'))
      throw error
    }
  }

  /** The input takes it over and clears it. */
  readonly selectAiGuide = (draft: AiGuideDraft) => {
    this.setReplyData(null)
    if (this.openKeyboardPanel('text')) this.aiGuideDraft = draft
  }

  clearAiGuideDraft() {
    this.aiGuideDraft = null
  }

  readonly hideAiGuide = () => {
    this.guideComments = []
    this.flowGuideComments = []
  }

  /** For a page that begins or ends. */
  readonly dropAiGuide = () => {
    this.clearAiGuideDraft()
    this.hideAiGuide()
  }

  override setReplyData(target: ReplyTarget | null) {
    super.setReplyData(target)
    // An answer explains nobody's vote.
    if (target) this.clearSupplementDraft()
  }

  setSupplementPromptDraft(draft: SupplementPromptDraft | null) {
    this.supplementPromptDraft = draft
  }

  enterSupplementMode(draft: SupplementPromptDraft) {
    this.supplementDraft = { ...draft, checked: true }
  }

  clearSupplementDraft() {
    this.supplementDraft = null
  }

  readonly toggleSupplementDraftChecked = () => {
    const { supplementDraft: draft } = this
    if (draft) this.supplementDraft = { ...draft, checked: !draft.checked }
  }

  /** Begins a comment on the content itself. Answers whether the input has opened. */
  readonly writeComment = () => {
    this.setReplyData(null)
    return this.openKeyboardPanel('text')
  }

  /** The member has accepted the offer to say more. It stays where the input may not open. */
  readonly openSupplement = (draft: SupplementPromptDraft) => {
    if (!draft.selection_text || draft.option_ids.length === 0) return
    if (!this.writeComment()) return
    this.enterSupplementMode(draft)
    this.setSupplementPromptDraft(null)
  }
}
