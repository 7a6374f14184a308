/** Whether the member has written into a topic. */
export enum JoinStatus {
  didNotJoin = 0,
  joined = 1,
}
