/** Fired through the event hub when a socket has opened, with the id of that socket. */
export class Event {
  static readonly EVENT_SOCKET_OPEN = 'event_socket_open';
}
