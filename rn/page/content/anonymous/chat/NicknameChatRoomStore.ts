import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { ListRequests } from '@/core/list/ListRequests'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { err_to_msg, unreadableText } from '@/core/request/RequestError'
import { chatRoomChanged } from '@/page/content/anonymous/chat/chatRoomChanged'
import {
  type ChatRoom,
  type ChatTarget,
  getPageData as checkTarget,
  getChatData,
  type NicknameChatMessage,
  sendMsg,
  sendMsgWithoutRoomid,
  updateBlockStatus,
} from '@/page/content/anonymous/chat/nicknameChatApi'
import { withNewest } from '@/page/content/anonymous/chat/withNewest'
import type { PanelStatus } from '@/page/content/comment/input/BoardProps'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'

/** What a room's `isBlocked` says. */
const blocked = 1
const open = 2

/** One chat between two who know each other by nicknames. */
export class NicknameChatRoomStore {
  pageStatus: LoadStatus = 'loading'
  /** Why the page failed. */
  errorText = ''
  moreStatus: LoadStatus = 'success'
  /** The only name under which the member writes here. */
  user: CommentUserName[] = []
  isBlocked = 0
  blockLimit = 1
  /** The newest comes first. */
  msgList: readonly NicknameChatMessage[] = []
  /** How many have come at the head since the room opened: messages have no ids, and are told apart by their places. */
  headCount = 0
  /** Where the next older page begins; -1 when there is none. */
  startId = -1
  panelStatus: PanelStatus = 'none'
  dialogVisible = false
  receiverName = ''
  recevierGuid = ''
  /** 0 until the first message has made the room. */
  room_id = 0
  private target: ChatTarget = {}
  private readonly requests = new ListRequests()

  constructor() {
    makeObservable(this, {
      pageStatus: observable,
      moreStatus: observable,
      user: observableRef,
      isBlocked: observable,
      blockLimit: observable,
      msgList: observableRef,
      startId: observable,
      panelStatus: observable,
      dialogVisible: observable,
    })
  }

  get isBlockedByMe() {
    return this.isBlocked === blocked
  }

  /** The other one wants no more messages. */
  get isRefused() {
    return this.isBlocked === open && this.blockLimit === 0
  }

  /** Opens the room of the member and somebody whom they have tapped, or an empty one. */
  readonly enter = (target: ChatTarget) => {
    this.target = target
    return this.begin(async () => {
      const { data = {} } = await checkTarget(target)
      return data.room_id ? this.openRoom(data.room_id) : data
    })
  }

  readonly getPageData = (room_id: number) => this.begin(() => this.openRoom(room_id))

  /** Nobody tells of new messages: the page asks for them when it is in front again. */
  readonly refresh = async () => {
    const { room_id, msgList, isBlocked, blockLimit } = this
    if (this.pageStatus !== 'success' || !room_id) return
    const { data } = await getChatData({ room_id, start_id: 0 }).catch(() => ({ data: undefined }))
    // The answer may lack what the member did meanwhile.
    const isLate = this.msgList[0] !== msgList[0] || this.isBlocked !== isBlocked || this.blockLimit !== blockLimit
    if (!data?.msg_list || isLate) return
    const newest = data.msg_list
    const list = withNewest(this.msgList, newest)
    runInAction(() => {
      this.headCount += list.length - this.msgList.length
      this.msgList = list
      if (list === newest) this.startId = data.next_start_id ?? -1
      this.isBlocked = data.room_status ?? this.isBlocked
      this.blockLimit = data.can_renewal ?? this.blockLimit
    })
    this.tellNewest()
  }

  readonly loadHistoryMsg = async () => {
    const { startId } = this
    if (this.moreStatus === 'loading' || startId === -1) return
    runInAction(() => (this.moreStatus = 'loading'))
    try {
      await this.requests.next(
        () => this.askPage(startId),
        ({ msg_list = [], next_start_id = -1 }) =>
          runInAction(() => {
            this.moreStatus = 'success'
            // A newer first page has begun the list anew.
            if (this.startId !== startId) return
            this.msgList = [...this.msgList, ...msg_list]
            this.startId = next_start_id
          }),
      )
    } catch {
      runInAction(() => (this.moreStatus = 'error'))
    }
  }

  readonly changeBlockReq = async () => {
    const { room_id } = this
    const status = this.isBlockedByMe ? open : blocked
    const { data = {} } = await updateBlockStatus({ room_id, status })
    if (data.ret && room_id === this.room_id) {
      runInAction(() => {
        this.isBlocked = status
        this.blockLimit = 1
      })
    }
    return data
  }

  readonly sendMsg = async ({ text: content }: { text: string }) => {
    const { room_id, target } = this
    const { data = {} } = await (room_id ? sendMsg({ room_id, content }) : sendMsgWithoutRoomid({ ...target, content }))
    // Another room may be open by now.
    if (room_id !== this.room_id) return data
    this.room_id ||= data.room_id ?? 0
    if (data.ret === 1) {
      const [{ nickname: name, avatar } = {} as CommentUserName] = this.user
      const message = { name, avatar, crtime: data.cr_time, content, is_me: 1, read: 0 }
      runInAction(() => {
        this.headCount++
        this.msgList = [message, ...this.msgList]
      })
      this.tellNewest()
    }
    if (data.ret === 2) {
      runInAction(() => {
        this.isBlocked = open
        this.blockLimit = 0
      })
    }
    return data
  }

  readonly changePanelStatus = (status: PanelStatus) => runInAction(() => (this.panelStatus = status))
  readonly changeDialogVisible = (visible: boolean) => runInAction(() => (this.dialogVisible = visible))

  private async begin(ask: () => Promise<ChatRoom>) {
    runInAction(() => (this.pageStatus = 'loading'))
    try {
      await this.requests.first(ask, this.takeRoom)
    } catch (error) {
      runInAction(() => {
        this.errorText = err_to_msg(error, '加载失败')
        this.pageStatus = 'error'
      })
    }
  }

  private openRoom(room_id: number) {
    this.room_id = room_id
    return this.askPage(0)
  }

  private async askPage(start_id: number) {
    const { data } = await getChatData({ room_id: this.room_id, start_id })
    if (!data) throw new Error(unreadableText)
    return data
  }

  private readonly takeRoom = (room: ChatRoom) => {
    const { name, avatar, receiver_name = '', receiver_guid = '' } = room
    runInAction(() => {
      this.msgList = room.msg_list ?? []
      this.user = [{ avatar, display_name: name, nickname: name, idx: 1, is_default: 1, judge: 0, username_type: 1 }]
      this.startId = room.next_start_id ?? -1
      this.moreStatus = 'success'
      this.isBlocked = room.room_status ?? 0
      this.receiverName = receiver_name
      this.recevierGuid = receiver_guid
      this.blockLimit = room.can_renewal ?? 1
      this.pageStatus = 'success'
    })
    this.tellNewest()
  }

  private tellNewest() {
    const [newest] = this.msgList
    if (newest) chatRoomChanged.send({ room_id: this.room_id, last_msg: newest.content, time: newest.crtime })
  }
}
