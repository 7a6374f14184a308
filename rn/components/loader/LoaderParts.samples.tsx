/*
 * Puts the styled parts of five sets together the way callers are expected to, since the parts
 * hold only looks and have no states of their own. Each entry names one set and builds its states
 * by hand from the parts, with a `LoadingIcon` or a picture where one belongs. Unlike the samples
 * of a single component, the default export is a list of such entries.
 */
import { LoaderParts } from '@/components/loader/LoaderParts'
import { LoadingIcon } from '@/components/loader/LoadingIcon'
import { LoadingModuleParts } from '@/components/loader/LoadingModuleParts'
import { LoadMorePageParts } from '@/components/loader/LoadMorePageParts'
import { LoadMoreParts } from '@/components/loader/LoadMoreParts'
import { LoadMoreUpdateParts } from '@/components/loader/LoadMoreUpdateParts'
import { allOnStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import desk from '@/resource/kit/scene/desk.png'

/**
 * `LoadingModule` is positioned absolutely with an inset of 0, so it takes no room itself and
 * needs a parent with a size; its states therefore go through `allOnStage`, while the other sets
 * lie in the normal flow and are given as they are. It is also a touchable: loading and empty pass
 * `disabled`, as there is nothing to try again, and only the failed state stays open to a tap.
 */
const samples: Samples[] = [
  {
    name: 'LoaderParts',
    states: {
      加载中: (
        <LoaderParts.Container>
          <LoadingIcon />
          <LoaderParts.LoadingText>加载中</LoaderParts.LoadingText>
        </LoaderParts.Container>
      ),
      失败: (
        <LoaderParts.Container>
          <LoaderParts.LoadErrorText>加载失败，点击重试</LoaderParts.LoadErrorText>
        </LoaderParts.Container>
      ),
      到底: (
        <LoaderParts.Container>
          <LoaderParts.FinishedText>没有更多了</LoaderParts.FinishedText>
        </LoaderParts.Container>
      ),
      空: (
        <LoaderParts.BlockView>
          <LoaderParts.BlockImage source={desk} />
          <LoaderParts.BlockText>暂无数据</LoaderParts.BlockText>
        </LoaderParts.BlockView>
      ),
    },
  },
  {
    name: 'LoadingModuleParts',
    states: allOnStage(
      {
        加载中: (
          <LoadingModuleParts.LoadingModule disabled>
            <LoadingIcon />
            <LoadingModuleParts.LoadingText>加载中</LoadingModuleParts.LoadingText>
          </LoadingModuleParts.LoadingModule>
        ),
        失败: (
          <LoadingModuleParts.LoadingModule>
            <LoadingModuleParts.LoadErrorText>加载失败，点击重试</LoadingModuleParts.LoadErrorText>
          </LoadingModuleParts.LoadingModule>
        ),
        空: (
          <LoadingModuleParts.LoadingModule disabled>
            <LoadingModuleParts.EmptyText>暂无数据</LoadingModuleParts.EmptyText>
          </LoadingModuleParts.LoadingModule>
        ),
      },
      88,
    ),
  },
  {
    name: 'LoadMoreParts',
    states: {
      平常: (
        <LoadMoreParts.LoadMoreContent>
          <LoadMoreParts.LoadMoreText>没有更多了</LoadMoreParts.LoadMoreText>
        </LoadMoreParts.LoadMoreContent>
      ),
    },
  },
  {
    name: 'LoadMoreUpdateParts',
    states: {
      平常: (
        <LoadMoreUpdateParts.LoadMoreContent>
          <LoadMoreUpdateParts.LoadMoreText>部分内容无法展示</LoadMoreUpdateParts.LoadMoreText>
          <LoadMoreUpdateParts.UpdateText>升级到最新版本</LoadMoreUpdateParts.UpdateText>
        </LoadMoreUpdateParts.LoadMoreContent>
      ),
    },
  },
  {
    name: 'LoadMorePageParts',
    states: {
      到底: (
        <LoadMorePageParts.LoadMoreContainer>
          <LoadMorePageParts.LoadMoreText>没有更多了</LoadMorePageParts.LoadMoreText>
        </LoadMorePageParts.LoadMoreContainer>
      ),
      加载中: (
        <LoadMorePageParts.LoadingWrap>
          <LoadMorePageParts.LoadingText>加载中</LoadMorePageParts.LoadingText>
        </LoadMorePageParts.LoadingWrap>
      ),
    },
  },
]
export default samples
