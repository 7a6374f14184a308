/** Which topics a list shows. The server knows them by number. */
export enum ListType {
  all = 1,
  myFollow = 2,
  IParticipateIn = 3,
  MyCreate = 4,
}
