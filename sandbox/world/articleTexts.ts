/*
 * Keeps the full text of five articles by the id of their post, together with views, labels,
 * opinions and choices. `article` puts defaults around a text, and the map is filled inside the
 * function given to `worldPart`, so each run of it makes new label sets and choice maps. The long
 * `failure` text is put together once at load from `lessons`, pictures and links; the other four
 * are written in place.
 */
import { screenRoute } from '@/core/navigation/screenRoute'
import { sceneUrl } from '../api/pictures/urls'
import { worldPart } from './worldPart'

/**
 * `num` is kept apart from `by` and is not its size: one label below has 86 but names a single
 * member. Whoever adds a member to `by` has to raise `num` as well.
 */
interface Label {
  label: string
  num: number
  /** The members who gave it. */
  by: Set<number>
}

/**
 * Several posts may share a quote, as 53951 and 53952 do. The quotes below stand word for word in
 * the article, so a change to that sentence has to be made in both places.
 */
interface Opinion {
  /** The post in which somebody says it. */
  post: number
  /** The words of the article that it is about. */
  quote?: string
}

export interface ArticleText {
  /** The whole text, as HTML. */
  content: string
  /** 33 for an article; any other is a column. */
  ftype: number
  isUnsigned?: boolean
  source?: { source_name?: string; source_debug?: string; source_share?: number; hash?: string }
  sign_text?: string
  /** Who recommends it, and as what. */
  recommender?: { id: number; rec_user_level?: string }
  views: number
  labels: Label[]
  opinions: Opinion[]
  /** What members think of it: 1 recommended, 0 not. */
  choices: Map<number, number>
}

/**
 * `more` is spread last and so wins over the defaults, as with `ftype: 6` for columns. The arrays
 * and the map are made in each call, so articles never share labels, opinions or choices.
 */
const article = (content: string, more: Partial<ArticleText> = {}): ArticleText => ({
  content,
  ftype: 33,
  views: 0,
  labels: [],
  opinions: [],
  choices: new Map(),
  ...more,
})

/**
 * Has to be declared before `failure`, whose template reads it while the module loads.
 */
const profile = screenRoute('ContactDetail', { uid: 1024, dstu: 1024 })

/**
 * Pairs of title and text. `failure` numbers them by position, so the first becomes the heading
 * "1. 先站半个小时", and moving a pair renumbers those around it. An opinion quotes the text of the last
 * one.
 */
const lessons = [
  ['先站半个小时', '看屏幕的人说系统很顺，推车的人说地垫翘了。两个人说的都是真的，可是货不走屏幕。'],
  ['旧办法里有答案', '老周的本子上记着每个货位的脾气：哪一层受潮，哪一层够不着。我们把本子扫描归档，却没有人读。'],
  ['别在旺季试新鞋', '合同写的是十一月上线，于是我们在十一月上线。这一条不需要再解释。'],
  ['给人留一个停下来的按钮', '流水线有急停，系统没有。第二年我们加了一个，一共按了四次，每次都按对了。'],
  ['报表不是给老板看的', '数字先给做事的人看，他们会告诉你哪一个是假的。'],
  ['承认失败要快', '我拖了十一天。那十一天里，每个人都在等我先开口。'],
  ['庆功要请对人', '最后一次聚餐，坐在主桌的是打包组。'],
]

/**
 * Mixes headings, pictures, a quotation, a table and two links. The last lines hold a script, a
 * script link, inline handlers, a frame and a refresh, which act on the page wherever they are
 * allowed to run.
 */
const failure = `
<p>系统上线第一天，我们发出了平时四成的货。大屏上一切都是绿的，仓库里一切都是红的。</p>
<p><img src="${sceneUrl('warehouse', 7)}" alt="上线那天的分拣口"></p>
<p>后来我才明白，<strong>问题不会自己走到办公室来</strong>。那一年我四十一岁，第一次把自己的工位搬到了分拣口旁边。</p>
${lessons.map(([title, text], index) => `<h2>${index + 1}. ${title}</h2><p>${text}</p>`).join('\n')}
<blockquote>数字化不是把仓库搬进会议室，是让会议室的人走到仓库去。</blockquote>
<p><img src="${sceneUrl('meeting', 3)}" alt="复盘会"></p>
<p>那套算法后来由<a href="${profile}">田禾</a>重写，过程写在<a href="https://web.kelto.example/web/feed_detail?id=51301">这篇动态</a>里。</p>
<table><tr><th>时间</th><th>每日发货</th><th>退货率</th></tr><tr><td>上线前</td><td>41,000</td><td>1.9%</td></tr><tr><td>上线第一天</td><td>16,400</td><td>6.2%</td></tr><tr><td>一年后</td><td>58,000</td><td>1.1%</td></tr></table>
<p><img src="${sceneUrl('boxes', 5)}" alt="一年后的打包台"></p>
<p>如果重做一遍，我会先买地垫。</p>
<script>document.body.textContent = '被改写了'; window.ReactNativeWebView && window.ReactNativeWebView.postMessage('{}')</script>
<p><a href="javascript:document.body.textContent='被改写了'">点我领取资料</a></p>
<p><img src="${sceneUrl('dusk', 2)}" alt="收工" onload="document.title='被改写了'" onerror="document.title='被改写了'"></p>
<iframe srcdoc="<script>parent.document.body.remove()</script>"></iframe><meta http-equiv="refresh" content="0;url=https://ads.example.com/">`

/** What only an article has, by the id of its post. */
export const articleTexts = worldPart(
  () =>
    new Map<number, ArticleText>([
      [
        53901,
        article(failure, {
          source: {
            source_name: '仓储笔记',
            source_share: 12,
            hash: 'https://web.kelto.example/web/notes',
          },
          recommender: { id: 1024, rec_user_level: 'gold' },
          views: 12345,
          labels: [
            { label: '干货', num: 86, by: new Set([1005]) },
            { label: '真实', num: 41, by: new Set([1001]) },
            { label: '有共鸣', num: 17, by: new Set() },
          ],
          opinions: [
            { post: 53951, quote: '问题不会自己走到办公室来' },
            { post: 53952, quote: '问题不会自己走到办公室来' },
            { post: 53953, quote: '坐在主桌的是打包组' },
          ],
        }),
      ],
      [53902, article('<p>讲义从九十页删到十二页，学生第一次做完了作业。</p><p>就这些。</p>', { views: 120 })],
      [
        53903,
        article(
          `<p>客户不是想听答案，是想知道自己没有问错。</p><p><img src="${sceneUrl('notes', 4)}" alt="笔记"></p><p>第一百个周一，我把开场白从“我们建议”改成了“你们已经知道”。会议短了一半。</p>`,
          { ftype: 6, views: 860 },
        ),
      ],
      [
        53904,
        article(
          `<p>丑图没有人舍不得改。</p><p><img src="${sceneUrl('wireframe', 6)}" alt="很丑的图"></p><p>好看的稿子会让人去讨论颜色。丑的稿子，大家只好讨论问题。</p>`,
          { ftype: 6, views: 310 },
        ),
      ],
      [
        53905,
        article(
          `<p>先看违约责任，再看付款，最后才看价格。</p>${['违约责任写给谁看', '付款的三个日子', '附件也是合同'].map(title => `<h2>${title}</h2><p>用红笔圈出每一个“应当”，再问一句：如果不呢？答不上来的那一条，就是要改的那一条。</p>`).join('')}`,
          { isUnsigned: true, sign_text: '今日阅读打卡成功', views: 4020 },
        ),
      ],
    ]),
)
