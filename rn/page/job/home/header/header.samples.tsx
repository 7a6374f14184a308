/*
 * Sets out sample states for four parts of the job tab: the search bar, the entrance to the
 * opportunities, the banner card and the card with tags for the latest job. The default export is
 * a list whose entries pair a component's name with ready elements, each under a Chinese label for
 * its state. The elements share the few constants at the top, so a change there shows in several
 * states at once.
 */
import { faces } from '@/components/sample/people'
import type { Samples } from '@/components/sample/Samples'
import { CarouselSearchBar } from '@/page/job/CarouselSearchBar'
import { LatestWorkExpTagCard } from '@/page/job/home/guide/LatestWorkExpTagCard'
import { McEntrance } from '@/page/job/home/header/McEntrance'
import { JobListBannerCard } from '@/page/job/list/JobListBannerCard'

/**
 * The states of `McEntrance` spread this and add only what sets them apart, such as `dot: 1` or
 * `badge: 120`. The loading one goes without it.
 */
const config = {
  title: '机会来了',
  describe: '小栖替你找到了几个和你的期望很相符的新机会',
  unhandled_logo_list: faces.slice(0, 4),
}
/**
 * Each of the four components gets this in at least one state, to show what a text that outgrows
 * its line does to the layout.
 */
const long = '一个特别长的标题，长到一行怎么也放不下，只好在末尾省略'
const words = ['产品经理', '数据分析师', '远程办公', '双休不加班', '应届生', long].map(show_text => ({ show_text }))

export default [
  {
    name: 'CarouselSearchBar',
    states: {
      滚动: <CarouselSearchBar isUIV6 carousel textList={['产品经理', long]} searchBarText="搜高薪" />,
      没有按钮: <CarouselSearchBar text="搜索职位" noRightBtn />,
      热词: <CarouselSearchBar isUIV6 text={long} searchBarHotWordsList={words} />,
    },
  },
  {
    name: 'McEntrance',
    states: {
      红点: <McEntrance mc_entrance_config={{ ...config, dot: 1 }} />,
      数字: <McEntrance mc_entrance_config={{ ...config, badge: 120 }} />,
      平静: <McEntrance mc_entrance_config={{ ...config, title: long }} />,
      提醒: <McEntrance mc_entrance_config={config} isShowPositionsReminder />,
      加载: <McEntrance mc_entrance_config={{}} loading />,
    },
  },
  {
    name: 'JobListBannerCard',
    states: {
      一行: <JobListBannerCard data={{ title: '定向曝光给招聘方', btn_text: '去看看' }} />,
      长标题: <JobListBannerCard data={{ title: long, btn_text: '去看看' }} isHomeStyle />,
      可以关闭: <JobListBannerCard data={{ title: long, btn_text: '去看看' }} isHomeStyle onClose={() => {}} />,
      图片: (
        <JobListBannerCard data={{ title: long, subtitle: long, btn_text: '去看看', bg_type: 1, btn_bg_type: 1 }} />
      ),
    },
  },
  {
    name: 'LatestWorkExpTagCard',
    states: {
      平常: (
        <LatestWorkExpTagCard
          exp={{ id: 1, company: '鹿栈数据' }}
          recommended={['需求分析', '用户访谈', '竞品分析', '数据分析', '原型设计', '项目管理']}
        />
      ),
      长文: <LatestWorkExpTagCard exp={{ id: 1, company: long }} recommended={[long, '口才']} />,
    },
  },
] satisfies Samples[]
