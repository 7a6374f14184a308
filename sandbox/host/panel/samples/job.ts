import type { ScreenSamples } from '../screens'

export const samples: ScreenSamples = {
  PositionTypeChooser: {
    已选职位: 'current=30030102',
    求职意向: 'scene=SetHuntting&showSearch=1',
    发布职位: 'scene=PublishJob&showSearch=1',
  },
}
