/*
 * Gathers the icon images under the names by which callers ask for them. `IconPicture` looks an
 * image up by its `kind` and tints it, and the type of the names is derived from the same table. A
 * new icon therefore needs an import and an entry, and no list of names besides. The key is what
 * callers write, and it can differ from the file: `more-1` stands for `more.png` and `add-friend`
 * for `addFriend.png`.
 */
import addFriend from '@/resource/kit/icon/addFriend.png'
import at from '@/resource/kit/icon/at.png'
import back from '@/resource/kit/icon/back.png'
import bars from '@/resource/kit/icon/bars.png'
import bell from '@/resource/kit/icon/bell.png'
import bin from '@/resource/kit/icon/bin.png'
import building from '@/resource/kit/icon/building.png'
import clock from '@/resource/kit/icon/clock.png'
import close from '@/resource/kit/icon/close.png'
import comment from '@/resource/kit/icon/comment.png'
import copy from '@/resource/kit/icon/copy.png'
import crown from '@/resource/kit/icon/crown.png'
import down from '@/resource/kit/icon/down.png'
import entry from '@/resource/kit/icon/entry.png'
import erase from '@/resource/kit/icon/erase.png'
import exchange from '@/resource/kit/icon/exchange.png'
import face from '@/resource/kit/icon/face.png'
import help from '@/resource/kit/icon/help.png'
import info from '@/resource/kit/icon/info.png'
import keys from '@/resource/kit/icon/keys.png'
import like from '@/resource/kit/icon/like.png'
import liked from '@/resource/kit/icon/liked.png'
import link from '@/resource/kit/icon/link.png'
import loading from '@/resource/kit/icon/loading.png'
import lock from '@/resource/kit/icon/lock.png'
import more from '@/resource/kit/icon/more.png'
import photo from '@/resource/kit/icon/photo.png'
import plus from '@/resource/kit/icon/plus.png'
import pointer from '@/resource/kit/icon/pointer.png'
import refresh from '@/resource/kit/icon/refresh.png'
import right from '@/resource/kit/icon/right.png'
import search from '@/resource/kit/icon/search.png'
import share from '@/resource/kit/icon/share.png'
import tick from '@/resource/kit/icon/tick.png'
import tickBox from '@/resource/kit/icon/tickBox.png'

/** Masks of one colour, which a tint recolours. */
export const iconPictures = {
  'add-friend': addFriend,
  at,
  back,
  bars,
  bell,
  bin,
  building,
  clock,
  close,
  comment,
  copy,
  crown,
  down,
  entry,
  erase,
  exchange,
  face,
  help,
  info,
  keys,
  like,
  liked,
  link,
  loading,
  lock,
  'more-1': more,
  photo,
  plus,
  pointer,
  refresh,
  right,
  search,
  share,
  tick,
  tickBox,
}

/**
 * Removing or renaming an entry turns each use of the old name into a type error: `more-1`
 * compiles, `more` does not. Annotating the table as a `Record` with string keys would lose that
 * check.
 */
export type IconKind = keyof typeof iconPictures
