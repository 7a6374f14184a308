import type { ScreenSamples } from '../screens'

export const samples: ScreenSamples = {
  JobDetailMain: { 平常: 'ejid=job-62001', 猎头职位: 'ejid=job-62006', 已下线: 'ejid=job-1' },
  PositionTypeChooser: {
    已选职位: 'current=30030102',
    求职意向: 'scene=SetHuntting&showSearch=1',
    发布职位: 'scene=PublishJob&showSearch=1',
  },
  PublishJobIndustry: { 平常: '', 已选两个: 'industry=0101,02&maxSelect=3' },
  ShareView: { 平常: 'ejid=job-62002', 薪资面议: 'ejid=job-62008', 已下线: 'ejid=job-1' },
}
