import { makeObservable, observableRef, runInAction } from 'mobx'
import { isSameId } from '@/core/util/isSameId'
import { updatePublishTask } from '@/page/content/publish/queue/acceptPublishTaskUpdate'
import type { PublishTask } from '@/page/content/publish/queue/PublishTask'
import { getCardType } from '@/page/record/feed/getCardType'

type Posts = readonly PublishTask[]
type AlumniPublishEvent = 'add' | 'delete' | 'success'
export type AlumniPublishListener = (webcid: string, post: PublishTask) => void

const none: Posts = []

/** Some hosts tell no more of a post than how it stands. */
const whole = (post: PublishTask, shown?: PublishTask) => (getCardType(post) ? post : { ...shown, ...post })

/** What the member writes while the page is open, on its way to the circle of each school. */
export class AlumniPosts {
  /** By the school's circle, the newest first. */
  private posts: ReadonlyMap<string, Posts> = new Map()
  /** By their hashes. The host may tell once more that they were added. */
  private readonly online = new Set<string>()
  private readonly listeners = {
    add: new Set<AlumniPublishListener>(),
    delete: new Set<AlumniPublishListener>(),
    success: new Set<AlumniPublishListener>(),
  }

  constructor() {
    makeObservable<this, 'posts'>(this, { posts: observableRef })
  }

  readonly of = (webcid: string) => this.posts.get(webcid) ?? none

  readonly addPublishListener = (event: AlumniPublishEvent, listener: AlumniPublishListener) =>
    void this.listeners[event].add(listener)

  readonly removePublishListener = (event: AlumniPublishEvent, listener: AlumniPublishListener) =>
    void this.listeners[event].delete(listener)

  readonly tell = (event: AlumniPublishEvent, webcid: string, post: PublishTask) => {
    for (const listener of this.listeners[event]) listener(webcid, post)
  }

  /** Answers whether it is new: it may be told twice. */
  readonly add = (webcid: string, post: PublishTask) => {
    if (this.find(post) || this.online.has(String(post.hash))) return false
    this.put(webcid, [post, ...this.of(webcid)])
    return true
  }

  /** It goes on, or has failed. */
  readonly change = (post: PublishTask) => {
    const { webcid, shown } = this.find(post) ?? {}
    const next = shown && updatePublishTask(shown, whole(post, shown))
    if (webcid !== undefined && next && next !== shown)
      this.put(
        webcid,
        this.of(webcid).map(other => (other === shown ? next : other)),
      )
  }

  /** It is online, or was taken back. */
  readonly end = (event: 'delete' | 'success', post: PublishTask) => {
    const { webcid, shown } = this.find(post) ?? {}
    if (webcid === undefined) return
    if (event === 'success') this.online.add(String(post.hash))
    this.put(
      webcid,
      this.of(webcid).filter(other => other !== shown),
    )
    this.tell(event, webcid, whole(post, shown))
  }

  private find({ hash }: PublishTask) {
    for (const [webcid, posts] of this.posts) {
      const shown = posts.find(post => isSameId(post.hash, hash))
      if (shown) return { webcid, shown }
    }
    return undefined
  }

  private put(webcid: string, posts: Posts) {
    runInAction(() => (this.posts = new Map([...this.posts, [webcid, posts]])))
  }
}
