import './fanfare.css';

/**
 * Where the pieces of paper come to rest, in percent of the page: beside the heading, the card and the button, never
 * behind words. The last number is by how many degrees each is tilted.
 */
const pieces = [
  [4, 2, 20],
  [9, 8, -35],
  [3, 14, 70],
  [5, 18, -15],
  [96, 3, 45],
  [90, 8, 30],
  [97, 13, -50],
  [94, 19, 15],
  [1, 29, -20],
  [99, 34, 60],
  [2, 40, -30],
  [98, 47, 25],
  [1, 52, 55],
  [99, 59, -40],
  [2, 65, 10],
  [98, 71, 75],
  [5, 77, -25],
  [94, 78, 40],
  [10, 84, -60],
  [89, 85, 15],
  [3, 90, -10],
  [97, 91, 50],
  [13, 95, 30],
  [86, 96, -45],
  [24, 98, 65],
  [75, 99, -70],
] as const;

/** Rays of light, and a burst of paper that flies for a moment and then lies still. Nothing of it can be tapped. */
export const Fanfare = () => (
  <>
    <div class="fanfare-light" />
    <div class="fanfare-paper">
      {pieces.map(([x, y, tilt]) => (
        <i style={{ '--x': x, '--y': y, '--tilt': tilt }} />
      ))}
    </div>
  </>
);
