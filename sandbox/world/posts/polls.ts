import { worldPart } from '../worldPart'

export interface Poll {
  id: number
  subject: string
  /** How many options a member may choose; -1 is any number. */
  upper_limit: number
  options: { id: number; text: string; crowd: number }[]
  /** The chosen options by member id. */
  voters: Map<number, number[]>
  /** It takes no more votes. */
  closed?: boolean
}

const samples: [post: number, subject: string, upper_limit: number, options: [text: string, crowd: number][]][] = [
  [
    52103,
    '今天中午吃什么？',
    1,
    [
      ['楼下那家面', 86],
      ['盖浇饭，加个蛋', 131],
      ['沙拉，真的，这次是真的', 24],
      ['别人吃什么我吃什么', 203],
    ],
  ],
  [
    51111,
    '你们的数据产品怎么定价？',
    -1,
    [
      ['按人头', 42],
      ['按数据量', 57],
      ['按功能模块', 38],
      ['按项目，一单一议', 71],
      ['按老板看了高兴的次数', 164],
    ],
  ],
  [
    51310,
    '你最常用哪一种？',
    1,
    [
      ['做不了。', 61],
      ['这个版本做不了。', 188],
      ['我先评估一下。', 412],
      ['好的，我看看。', 530],
    ],
  ],
  [
    51304,
    '你在几岁换过行？',
    -1,
    [
      ['三十岁以前', 318],
      ['三十到三十五', 276],
      ['三十五以后', 141],
      ['每天早上都想换', 902],
    ],
  ],
  [
    52104,
    '预订了会议室，里面有人，你会？',
    1,
    [
      ['敲门', 77],
      ['站在门口，让他看见我的影子', 346],
      ['去茶水间开', 158],
    ],
  ],
]

/** What members have chosen before, and which polls are over. */
const votes = new Map([[51304, new Map([[1001, [513042, 513044]]])]])
const closed = new Set([52104])

/** The polls under posts, by post id. */
export const polls = worldPart(
  () =>
    new Map(
      samples.map(([post, subject, upper_limit, options]): [number, Poll] => [
        post,
        {
          id: post,
          subject,
          upper_limit,
          options: options.map(([text, crowd], index) => ({ id: post * 10 + index + 1, text, crowd })),
          voters: new Map(votes.get(post)),
          closed: closed.has(post),
        },
      ]),
    ),
)
