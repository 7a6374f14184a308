/*
 * Turns the free text of a position into a matching set of sample data: a direction, a category,
 * studies, skills and sentences about the work. The table is read from top to bottom and the first
 * pattern found anywhere in the position wins, so narrow patterns must stand before the wide ones
 * that would also match. A position that none of them matches gets a general set, so a lookup
 * always has a result. Finding the place in the tree of positions builds on that lookup, but asks
 * the tree for the position's own name first. Nothing here changes while it runs.
 */
import { usualPositions } from './positionCategories'

/** What goes with a kind of work, so that careers, skills and what colleagues say belong together. */
export interface Trade {
  /** Words of the positions in it. */
  words: RegExp
  /** By its name in the tree of directions. */
  direction: string
  /** By its name in the tree of positions. */
  category: string
  /**
   * Fields of study that fit the work. The lists below hold one to three, so code that picks from
   * them cannot count on a second.
   */
  subjects: readonly string[]
  /**
   * Four in each entry below, though the type does not demand it. One skill may belong to several
   * trades, as 注重细节 does to testing and to finance, so a skill does not tell the trade.
   */
  skills: readonly string[]
  /**
   * Whole sentences on what somebody has achieved in such work, told from his own side and without
   * a subject, so that they can stand under any name.
   */
  did: readonly string[]
  /** What those say who have seen the work. */
  praise: readonly string[]
}

/** The first whose words a position has. */
const trades: readonly Trade[] = [
  {
    words: /算法/,
    direction: '算法',
    category: '算法工程师',
    subjects: ['计算机科学与技术', '数据科学'],
    skills: ['Python', 'C++', '统计分析', '实验设计'],
    did: [
      '把一个没人敢动的模型重写了一遍，快了三倍，也讲得清了。',
      '负责从标注到上线的整条路，误报降到原来的四分之一。',
    ],
    praise: ['模型为什么这样判断，总能讲到外行听懂。', '结果好的时候，先怀疑数据。'],
  },
  {
    words: /前端/,
    direction: '前端开发',
    category: '前端工程师',
    subjects: ['软件工程', '计算机科学与技术'],
    skills: ['TypeScript', '性能优化', '代码评审', '自动化测试'],
    did: ['把时间轴重写了一遍，一小时的片子也能拖得动。', '负责编辑器的界面，首屏从四秒减到一秒。'],
    praise: ['差一个像素，不用我说，已经改好了。', '交出来的页面，测试同学很少有话说。'],
  },
  {
    words: /嵌入式|验证|版图|系统工程师/,
    direction: '嵌入式',
    category: '嵌入式工程师',
    subjects: ['电子信息工程'],
    skills: ['C++', '系统设计', '技术文档', '自动化测试'],
    did: ['一块板子从原理图跟到量产，返修率不到千分之二。', '搭了一套夜里自己跑的回归，早上只看红的。'],
    praise: ['偶尔才出现一次的问题，也能蹲到它。', '文档里连线的颜色都写了。'],
  },
  {
    words: /测试|质量/,
    direction: '测试',
    category: '测试工程师',
    subjects: ['软件工程', '电子信息工程'],
    skills: ['自动化测试', '注重细节', '风险管理', '技术文档'],
    did: ['把发布前的检查从两天减到两小时，漏掉的反而少了。', '每个问题都追到第一次出现的那一天。'],
    praise: ['点过头的版本，周末不会有人打电话。', '报上来的问题，照着做一遍就能重现。'],
  },
  {
    words: /运维|厂务|工艺/,
    direction: '运维',
    category: '运维工程师',
    subjects: ['计算机科学与技术', '电子信息工程'],
    skills: ['容灾与多活', '持续集成', '风险管理', '抗压'],
    did: ['半夜的告警从每周四十次减到两次。', '把交接班写成一页纸，谁来都接得住。'],
    praise: ['凌晨两点的故障电话，永远第一个接。', '出事的时候说话最慢，大家就不慌了。'],
  },
  {
    words: /架构|主程|开发者/,
    direction: '后端开发',
    category: '架构师',
    subjects: ['计算机科学与技术', '软件工程'],
    skills: ['系统设计', '代码评审', 'Go', '性能优化'],
    did: ['把十四套互相调用的系统理成一条总线。', '接手的时候没有文档，离开的时候有了。'],
    praise: ['评审意见只有三行，每行都省下一个月。', '删掉的代码比写的多，系统反而更稳。'],
  },
  {
    words: /数据(产品|分析)/,
    direction: '数据产品',
    category: '数据产品经理',
    subjects: ['数据科学', '金融学'],
    skills: ['SQL', '数据分析', '需求文档', '跨部门协作'],
    did: ['把七个部门的口径对成一个，月会短了一半。', '让报表在老板到公司之前先到。'],
    praise: ['一个数字对不上，会一直追到源头。', '图表不多，每张都有人用。'],
  },
  {
    words: /用户研究/,
    direction: '用户研究',
    category: '用户研究员',
    subjects: ['新闻学', '工商管理'],
    skills: ['用户访谈', '统计分析', '会倾听', '方案撰写'],
    did: ['每周和三位用户坐一个下午，把听到的话带回会议室。', '三十次访谈之后，团队删掉了一个做了半年的功能。'],
    praise: ['访谈的时候，对方总会多说一句真话。', '报告里用户的原话，一个字都没改。'],
  },
  {
    words: /主策划|关卡/,
    direction: '产品经理',
    category: '游戏策划',
    subjects: ['计算机科学与技术', '汉语言文学'],
    skills: ['原型设计', '内容策划', '团队管理', '注重细节'],
    did: ['第一版引导有十四步，上线的时候只剩一只猫。', '把一个村子的天气做到玩家会带伞。'],
    praise: ['每张数值表的旁边，都写着玩家会怎么想。', '会为了一次跳跃的手感，陪我改到半夜。'],
  },
  {
    words: /产品|增长/,
    direction: '产品经理',
    category: '产品经理',
    subjects: ['计算机科学与技术', '工商管理'],
    skills: ['需求分析', '项目管理', '竞品分析', '流程优化'],
    did: ['带一个六人小组，从需求到上线自己走完。', '把用户每周都要抱怨一次的事，做成了没人再提的事。'],
    praise: ['需求里写清楚了为什么不做，这一点很少见。', '评审的时候先讲用户，再讲方案。'],
  },
  {
    words: /客服|运营|讲师|课程/,
    direction: '用户运营',
    category: '用户运营',
    subjects: ['汉语言文学', '新闻学'],
    skills: ['内容策划', '活动运营', '公开演讲', '沟通协调'],
    did: ['把最常被问到的二十个问题，变成了不用再问的二十个。', '从零开始做了三个群，到现在还有人说话。'],
    praise: ['再着急的用户，说到第三句就缓下来了。', '活动结束以后，会一个一个去道谢。'],
  },
  {
    words: /设计师|原画|插画|摄影/,
    direction: '视觉设计',
    category: '视觉设计师',
    subjects: ['绘画', '交互设计'],
    skills: ['原型设计', '注重细节', '插画', '方案撰写'],
    did: ['整理出一套谁都能用的规范，新页面两天就能画完。', '从草图画到上线，中间推翻过十一次。'],
    praise: ['改到第九稿，还是第一稿那样客气。', '留白的地方，都有理由。'],
  },
  {
    words: /招聘|猎头/,
    direction: '人力资源',
    category: '招聘专员',
    subjects: ['人力资源管理'],
    skills: ['沟通协调', '团队搭建', '人才培养', '目标拆解'],
    did: ['两年招了九十个人，七十八个还在。', '把面试从五轮减到三轮，没有人说看走眼。'],
    praise: ['没有通过的候选人，也收到了认真的回信。', '介绍职位的时候，会先说不好的地方。'],
  },
  {
    words: /法务|法规/,
    direction: '法务',
    category: '法务',
    subjects: ['法学'],
    skills: ['风险管理', '注重细节', '方案撰写', '沟通协调'],
    did: ['把一百四十页的合同模板改成了十二页。', '准备材料、答复问询，产品比计划早两个月拿到证。'],
    praise: ['合同上画圈的地方，后来都用上了。', '说“不行”的时候，会一起说怎样才行。'],
  },
  {
    words: /财务|风控|理财/,
    direction: '财务',
    category: '财务主管',
    subjects: ['会计学', '金融学'],
    skills: ['数据分析', '风险管理', 'SQL', '注重细节'],
    did: ['月结从九天减到三天，没有人再为报销来敲门。', '重新划了一遍规则，坏账少了，被误拒的人也少了。'],
    praise: ['账目清楚，话也清楚。', '能把利润表讲成一个故事，结尾还是真的。'],
  },
  {
    words: /采购|买手|新品/,
    direction: '采购',
    category: '采购',
    subjects: ['食品科学', '物流工程'],
    skills: ['供应商管理', '客户谈判', '注重细节', '流程优化'],
    did: ['从产地直接进货，损耗少了一半。', '一年试了两百多种原料，留下七种。'],
    praise: ['凌晨的电话，说的都是当天的好东西。', '价格谈得下来，供货的人也愿意再来。'],
  },
  {
    words: /仓储|供应链|运输/,
    direction: '采购',
    category: '供应链专员',
    subjects: ['物流工程'],
    skills: ['流程优化', '供应商管理', '团队管理', '进度管理'],
    did: ['大促那几天一天发二十万件，没有人睡在仓库里。', '重新排了线路，司机能回家吃晚饭。'],
    praise: ['哪个仓出了问题，人已经在那个仓了。', '最忙的那一周，也没有听见一句大声的话。'],
  },
  {
    words: /店长|区域|门店|伙伴/,
    direction: '门店管理',
    category: '店长',
    subjects: ['工商管理'],
    skills: ['团队管理', '人才培养', '活动运营', '抗压'],
    did: ['接手的时候亏损，第二年成了片区里最常被参观的一家。', '带出了六位店长。'],
    praise: ['记得每位常客要几分糖。', '店里最忙的时候，人总在收银台旁边。'],
  },
  {
    words: /海外/,
    direction: '海外市场',
    category: '市场推广',
    subjects: ['翻译', '工商管理'],
    skills: ['客户谈判', '跨部门协作', '公开演讲', '抗压'],
    did: ['一年飞了十一个国家，带回来四家长期合作的代理。', '第一次参展只有一张桌子，第三次要排队。'],
    praise: ['时差多大，回信都在当天。', '客户的节日记得比日历准。'],
  },
  {
    words: /译/,
    direction: '翻译',
    category: '英语翻译',
    subjects: ['翻译'],
    skills: ['文献检索', '注重细节', '公开演讲', '学习能力强'],
    did: ['三本技术手册，两部小说，还有一次没有稿子的同传。', '为一家出海的公司统一了四百个词。'],
    praise: ['译文读起来像是本来就这样写的。', '会为了一个词，来问我三次。'],
  },
  {
    words: /销售|客户|商务/,
    direction: '大客户销售',
    category: '大客户销售',
    subjects: ['工商管理'],
    skills: ['客户谈判', '方案撰写', '沟通协调', '抗压'],
    did: ['和客户坐在一起改了三个月，最后他们自己会用了。', '签下的前十家客户，九家续了约。'],
    praise: ['答应客户的事，都写在自己的本子上。', '没有签成的客户，后来介绍了别的客户。'],
  },
  {
    words: /策划|文案|策略|制片|录音/,
    direction: '品牌策划',
    category: '品牌策划',
    subjects: ['新闻学', '汉语言文学'],
    skills: ['方案撰写', '内容策划', '公开演讲', '客户谈判'],
    did: ['替一家老牌子找到了一句新的话，一直用到今天。', '从一页提案跟到最后一次交付。'],
    praise: ['一句话能说完的，不写两句。', '客户念了三年的那句话，是在白板边上想出来的。'],
  },
]

/**
 * Stands apart from the table because it is taken only after the whole table has failed. An empty
 * position ends here too, since no pattern above matches an empty text. Its direction is also that
 * of the trade for 客服 and 运营, so the direction alone does not show that nothing matched.
 */
const others: Trade = {
  words: /./,
  direction: '用户运营',
  category: '活动策划',
  subjects: ['新闻学', '汉语言文学', '工商管理'],
  skills: ['学习能力强', '沟通协调', '乐于分享', '注重细节'],
  did: ['什么都做过一点，每一样都做完了。', '把一件每周都要做的事，做成了再也不用做的事。'],
  praise: ['问过的问题，不会再问第二次。', '交给新手的事，也会先列一张清单。'],
}

/**
 * The order of the table decides between several matches. 数据产品经理 fits both 数据(产品|分析) and 产品|增长,
 * and gets the first of them; with the two swapped it would become a plain 产品经理. In the same way
 * 海外销售 goes to 海外, not to 销售. The patterns must stay without the g flag: with it, test would
 * remember where it stopped, and the same position could give another trade on the next call. The
 * result is the shared entry itself, not a copy.
 */
export const tradeOf = (position: string) => trades.find(({ words }) => words.test(position)) ?? others

/** Where the tree of positions has it: by its own name, or with its trade. */
export function categoryOf(position: string) {
  // Gives the first entry of the tree that fits, or undefined. Where two names both begin a
  // position, the one that stands earlier in the tree wins, not the longer one.
  const named = (wanted: (name: string) => boolean) => usualPositions.find(({ name }) => wanted(name))
  // The trade is found even if the position's own name will do. Its category must be spelled
  // exactly as in the tree, because it is compared as a whole.
  const { category } = tradeOf(position)
  // The own name goes first because the trade is coarser: 活动策划 matches the pattern with 策划, whose
  // category is 品牌策划, yet if the tree has 活动策划 itself, that entry is taken. 高级产品经理 does not begin
  // with 产品经理, so unless the tree has a name that it begins with, it gets there through its trade.
  // If the tree has neither name, the result is undefined.
  return named(name => position.startsWith(name)) ?? named(name => name === category)
}
