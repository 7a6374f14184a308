import { debounce } from 'es-toolkit'
import { action, computed, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { record } from '@/core/record/record'
import { flag, number, text } from '@/core/record/values'
import { emojiCodes } from '@/core/util/emoji'
import { getStorage, setStorage } from '@/page/content/comment/input/hostCache'
import {
  addMention,
  joinMentions,
  type MentionedAccount,
  type MentionMap,
  mentionMap,
} from '@/page/content/comment/input/mentionMap'
import { findName } from '@/page/content/comment/userNames'
import { type CommentUserName, commentUserName } from '@/page/record/comment/CommentUserName'

const stored = record({
  text,
  picture: text,
  mentions: (value: unknown) => mentionsOf(value),
  score: number,
  forward: flag,
  writer: commentUserName,
})

function mentionsOf(value: unknown): MentionMap {
  const lists = Object.entries(value ?? {}).filter(([, accounts]) => Array.isArray(accounts))
  return mentionMap(Object.fromEntries(lists))
}

const typingPause = 500

/** Nowhere is it offered: the member decides anew. */
const nobody: CommentUserName = {}

type Content = 'text' | 'picture' | 'mentions' | 'score' | 'forward'

/** A comment on its way: all that its member has put into the board, until it has been sent. */
export class CommentDraft {
  text = ''
  /** The local path of the picked picture. */
  picture = ''
  mentions: MentionMap = mentionMap()
  /** 1 to 5, or 0 for none. */
  score = 0
  /** Whether the member's own feed shows the comment too. */
  forward = false
  /** Under which name it was begun. Until then it is nobody's. */
  writer?: CommentUserName = undefined
  /** Where the next word goes. */
  cursor = 0
  /** The cursor's new place, until the field has it there. */
  placed?: { start: number; end: number } = undefined
  isSending = false
  /** A board has it open. */
  isShown = false
  /** A text that was offered for a tap, and not written by the member. */
  private offered = ''
  private reading?: Promise<void>

  /** Without a key it is kept for as long as its board. */
  constructor(private readonly key?: string) {
    makeObservable<CommentDraft, 'write'>(this, {
      text: observable,
      picture: observable,
      mentions: observableRef,
      score: observable,
      forward: observable,
      writer: observableRef,
      placed: observableRef,
      hasContent: computed,
      moveTo: action,
      placeCursor: action,
      write: action,
      change: action,
      writeAs: action,
      forgetWriter: action,
    })
  }

  get hasContent() {
    return this.text.trim() !== '' || this.picture !== ''
  }

  /** Reads what an earlier run has kept, once. */
  load() {
    this.reading ??= this.read()
    return this.reading
  }

  private async read() {
    const kept = this.key && stored(await getStorage(this.key))
    if (!kept) return
    // The member may have begun to write already: that goes on where the kept text ends.
    runInAction(() => {
      if (kept.text || kept.picture) this.writer = this.joinWriter(kept.writer)
      this.type((kept.text ?? '') + this.text)
      this.picture ||= kept.picture ?? ''
      this.mentions = joinMentions(kept.mentions ?? {}, this.mentions)
      this.score ||= kept.score ?? 0
      this.forward ||= Boolean(kept.forward)
    })
  }

  /** What was kept and what was begun meanwhile become one text. */
  private joinWriter(kept = nobody) {
    const isOne = !this.hasContent || !this.writer || findName([kept], this.writer)
    return isOne ? kept : nobody
  }

  writeAs(writer: CommentUserName) {
    this.writer = writer
    this.keepSoon()
  }

  /** A name that was chosen for a text which never came is not for a later one. */
  forgetWriter() {
    if (!this.hasContent) this.writer = undefined
  }

  /** The field has another text: what lies behind the cursor is as before. */
  type(text: string) {
    this.cursor += text.length - this.text.length
    this.change({ text })
  }

  /** The field has moved its cursor. */
  moveTo(cursor: number) {
    this.cursor = cursor
    this.placed = undefined
  }

  change(content: Partial<Pick<CommentDraft, Content>>) {
    Object.assign(this, content)
    this.keepSoon()
  }

  /** Has the field put its cursor where it was: one that gets the focus may begin anew. */
  placeCursor() {
    this.placed = { start: this.cursor, end: this.cursor }
  }

  private write(before: string, after = '') {
    this.cursor = before.length
    this.change({ text: before + after })
    this.placeCursor()
  }

  /** Puts a word where the cursor stands. */
  insert(word: string) {
    this.write(this.text.slice(0, this.cursor) + word, this.text.slice(this.cursor))
  }

  /** Takes away what stands before the cursor: one sign, or a whole emoji. */
  erase() {
    const before = this.text.slice(0, this.cursor)
    const emoji = emojiCodes.find(code => before.endsWith(code))
    const left = emoji ? before.slice(0, -emoji.length) : [...before].slice(0, -1).join('')
    this.write(left, this.text.slice(this.cursor))
  }

  /** The name comes after an "@" that the text has already. */
  mention(name: string, account: MentionedAccount) {
    this.change({ mentions: addMention(this.mentions, name, account, this.text.slice(0, this.cursor)) })
    this.insert(`${name} `)
  }

  /** Takes a text that was offered, in the place of an earlier one, but not of what the member wrote. */
  async offer(text: string, mentions: MentionMap) {
    await this.load()
    const { text: old, offered } = this
    const own = old.slice(0, old.length - (old.endsWith(offered) ? offered.length : 0)).trimEnd()
    this.change({ mentions: joinMentions(this.mentions, mentions) })
    this.write(own ? `${own}\n${text}` : text)
    this.offered = text
  }

  /** It has been sent. What the member wrote since then stays. */
  forget(sent: Pick<CommentDraft, 'text' | 'picture'>) {
    if (this.text === sent.text) {
      this.write('')
      this.change({ mentions: mentionMap() })
    }
    if (this.picture === sent.picture) this.change({ picture: '' })
    this.forgetWriter()
    this.keep()
  }

  /** Stores what has not been stored yet. */
  keep() {
    this.keepSoon.flush()
  }

  private readonly keepSoon = debounce(() => {
    if (!this.key) return
    const { text, picture, mentions, score, forward, writer } = this
    setStorage(this.key, this.hasContent ? { text, picture, mentions, score, forward, writer } : {})
  }, typingPause)
}
