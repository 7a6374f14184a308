import { worldPart } from '../worldPart'

/** Colleagues vote on whether an anonymous post is deleted. */
export interface Referendum {
  id: number
  /** The nickname of who called for it, and the member behind it: no reply may hold that. */
  name: string
  starter: number
  reason: string
  until: number
  /** 1 while it is open. */
  status: number
  /** Votes for the deletion and against it, by people who are counted only. */
  crowd: readonly [yes: number, no: number]
  /** 0 for the deletion, 1 against it, by member. */
  voters: Map<number, 0 | 1>
  /** The side whose votes the company has counted twice. */
  doubled?: 0 | 1
}

type Written = Pick<Referendum, 'name' | 'reason' | 'status' | 'crowd' | 'doubled'>

const written: [gid: number, Written][] = [
  [
    71004,
    {
      name: '工位养鱼人',
      reason:
        '虽然没有写名字，但是整层楼都知道说的是谁。走廊里的话，当事人已经当面道过歉，再挂在这里，对他和他的组都不公平。\n\n我不是要替谁说话，换成是我们当中任何一个人，也不希望自己的一句话被两百个同事反复点赞。\n\n如果大家觉得这件事还需要讨论，建议另发一条，只说事情，不说人。',
      status: 1,
      crowd: [38, 21],
    },
  ],
  [
    76103,
    { name: '海边的卡座', reason: '旅行还没有定，先别传了，行政同事已经被问了四十多遍。', status: 1, crowd: [6, 9] },
  ],
  [76102, { name: '二楼的猫', reason: '海报是我撕的，能不能删了。', status: 2, crowd: [2, 1] }],
  [76101, { name: '半页纸', reason: '聊天记录不该出现在这里，一半也不行。', status: 3, crowd: [12, 3] }],
  [76104, { name: '周报写手', reason: '影响团队士气，主要是影响我的。', status: 4, crowd: [5, 30], doubled: 1 }],
  [76105, { name: '酸奶当事人', reason: '勾不是我打的。', status: 5, crowd: [8, 8] }],
  [76106, { name: '不笑的人', reason: '门禁的事是谣言，请以行政通知为准。', status: 6, crowd: [11, 4] }],
]

const day = 24 * 60 * 60_000

/** By the post on which they are held. */
export const referendums = worldPart(
  ({ start }) =>
    new Map(
      written.map(([gid, { status, ...rest }]): [number, Referendum] => [
        gid,
        { id: gid, starter: gid, until: start + (status === 1 ? 2 : -3) * day, status, voters: new Map(), ...rest },
      ]),
    ),
)

/** Who speaks for a company in the circle of its people. */
export const companyAccounts = new Map([[301, 1003]])
