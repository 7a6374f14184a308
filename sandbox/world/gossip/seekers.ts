/*
 * Supplies the fixed posts of one gossip group in which companies recruit interns and interns
 * present themselves. The details that set these posts apart sit in state.special_post_info: the
 * recruit tag on company posts, the exposed tag on most interns' posts, the circle a post is aimed
 * at, and sometimes an attached resume. Four posts get that state from wantsToJoin, while the
 * others spell it out because they carry a resume, name another circle or leave out the counts.
 * One resume post has neither tags nor a target circle, so code that reads these posts has to cope
 * with both being absent.
 */
import { specialTags } from '@/page/record/gossip/specialTags'
import type { GossipDraft, GossipGroup } from './GossipDraft'
import { interns } from './interns'

/**
 * Base address for the original resume files as well as their PDF versions, so 5102 appears under
 * it as .docx and as .pdf. The plain-text resume 5103 has no file_pdf_url at all.
 */
const pdf = 'https://files.kelto.example/resume'

/**
 * Both arguments are plain numbers, so swapping them would still compile: browse_count comes
 * first, and wantsToJoin(960, 3) means 960 browsed and 3 viewed. The circle is fixed to 302, and
 * its id and name are also written out in several posts below, so a change to either has to be
 * made there too.
 */
const wantsToJoin = (browse_count: number, view_count: number): GossipDraft['state'] => ({
  special_post_info: {
    tags: [specialTags.exposed],
    browse_count,
    view_count,
    target_circle_cid: 302,
    target_circle_name: '盐粒音画',
  },
})

/** Interns who look for a company, and companies that look for interns. */
export const seekers: GossipGroup = {
  firstId: 73101,
  circle: interns.circle,
  posts: [
    {
      name: '盐粒音画校招小组',
      text: '视频产品方向招 2 名实习生，一周到岗四天，三个月起。会剪片子的优先，不会的我们教。',
      likes: 215,
      comments: 64,
      state: {
        special_post_info: { tags: [specialTags.recruit], target_circle_cid: 302, target_circle_name: '盐粒音画' },
      },
    },
    {
      name: '改到第九版',
      text: '第九版简历，删掉了所有“精通”。现在只有一页，请各位师兄师姐指教。',
      likes: 92,
      comments: 31,
      state: {
        special_post_info: {
          tags: [specialTags.exposed],
          target_circle_cid: 302,
          target_circle_name: '盐粒音画',
          has_attach_resume: true,
          attach_resume: {
            file_id: 5102,
            file_name: '第九版.docx',
            file_size: 48_200,
            file_url: `${pdf}/5102.docx`,
            file_pdf_url: `${pdf}/5102.pdf`,
            mime_type: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
          },
        },
      },
    },
    {
      name: '记事本爱好者',
      text: '学长说排版越简单越好，于是我用记事本写了一份简历。',
      likes: 377,
      comments: 58,
      state: {
        special_post_info: {
          has_attach_resume: true,
          attach_resume: {
            file_id: 5103,
            file_name: '简历.txt',
            file_size: 2_100,
            file_url: `${pdf}/5103.txt`,
            mime_type: 'text/plain',
          },
        },
      },
    },
    {
      name: '南风窗边',
      by: 1001,
      text: '数据分析方向，做过两段实习，会把一张看不懂的表讲成一个听得懂的故事。想去做视频的公司，求师兄师姐看一眼。',
      likes: 48,
      comments: 9,
      state: {
        special_post_info: {
          tags: [specialTags.exposed],
          browse_count: 123_456,
          view_count: 86,
          target_circle_cid: 302,
          target_circle_name: '盐粒音画',
        },
      },
    },
    {
      name: '鹿栈数据招聘日',
      text: '数据工程实习生，远程可，导师一对一。带上你写过的任何一段代码来聊。',
      likes: 133,
      comments: 27,
      state: {
        special_post_info: { tags: [specialTags.recruit], target_circle_cid: 301, target_circle_name: '鹿栈数据' },
      },
    },
    {
      name: '剪辑台前的猫',
      text: '大二开始剪片子，最长的一条两小时，最短的一条四秒。想学怎么把四秒的做好。',
      pictures: ['desk'],
      likes: 71,
      comments: 14,
      state: wantsToJoin(8_210, 45),
    },
    {
      name: '会写测试的大三生',
      text: '后端方向，喜欢写测试，室友说这是性格问题。每周能到岗四天，地铁四十分钟。',
      likes: 39,
      comments: 22,
      state: wantsToJoin(3_004, 17),
    },
    {
      name: '声音设计在读',
      text: '录过雨、电梯和食堂。如果你们的产品需要一声好听的“叮”，我准备了十二种。',
      likes: 156,
      comments: 40,
      state: wantsToJoin(20_431, 102),
    },
    {
      name: '把周报写成散文',
      text: '汉语言文学，做过一段社区运营。投了九家，回了两家，其中一家问我是不是机器人。',
      likes: 88,
      comments: 17,
      state: wantsToJoin(960, 3),
    },
  ],
}
