/** What customers say of the partner's firms. Each firm gets some of those of its trade. */
export const REVIEWS: Readonly<Record<string, readonly string[]>> = {
  house_cleaning: [
    'I came home and thought I had the wrong house. Even the light switches were clean.',
    'On time, friendly, and they found my wedding ring behind the washing machine.',
    'Very thorough. The first visit took an hour longer than planned, but they told me before.',
    'They work quietly while I’m on calls. I’ve booked every second Thursday since.',
    'Good job on the kitchen, the bathroom could have used another ten minutes.',
  ],
  handyman: [
    'Six shelves, one door and a dripping tap in two hours. And he swept up.',
    'Told me honestly that the old fan wasn’t worth repairing.',
    'Everything is level. I checked.',
    'Came a bit late, but called from the road.',
  ],
  lawn_care: [
    'Our lawn has stripes now. The neighbours ask who we know.',
    'Friendly crew, closed the gate so that the dog stayed in.',
    'Fair price, and they took the branches along.',
  ],
  moving: [
    'Third floor, no elevator, still joking at the end.',
    'Nothing broke, not even the mirror that I had given up on.',
    'Faster than they had estimated, and we only paid the time that it took.',
    'The truck was smaller than expected, so it took two trips.',
  ],
  plumbing: [
    'Sunday evening, water everywhere. Forty minutes later it was over.',
    'Showed me what was wrong and how to avoid it.',
    'Not cheap, but done once and done right.',
  ],
  painting: [
    'Clean edges, no drops, and good advice on the colour.',
    'They painted around a sleeping cat. I have photos.',
    'Two rooms in two days, exactly as agreed.',
  ],
  dog_walking: [
    'Pickle waits at the door for her. He doesn’t do that for me.',
    'The daily photo is the best minute of my working day.',
    'Always on time, also in the snow.',
  ],
};
