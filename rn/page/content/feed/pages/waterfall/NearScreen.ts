import { makeObservable, observable, runInAction } from 'mobx'
import { Dimensions, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native'

interface Place {
  y: number
  height: number
}

/** Knows which part of a long column is near the screen. It changes with each screen that is scrolled by, not before. */
export class NearScreen {
  private screen = 0
  private readonly height = Dimensions.get('window').height

  constructor() {
    makeObservable<this, 'screen'>(this, { screen: observable })
  }

  readonly onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const screen = Math.floor(nativeEvent.contentOffset.y / this.height)
    if (screen !== this.screen) runInAction(() => (this.screen = screen))
  }

  /** Two screens away on either side is near. */
  holds({ y, height }: Place) {
    const top = this.screen * this.height
    return y + height > top - 2 * this.height && y < top + 4 * this.height
  }
}
