import { useState } from 'react';
import { Slider } from './Slider';

const distances = ['5', '10', '20', '30', '60'];

function Sliders() {
  const [distance, setDistance] = useState<number | [number, number]>(2);
  const [price, setPrice] = useState<number | [number, number]>([20, 70]);
  return (
    <>
      <Slider
        aria-label="Distance"
        cx={{ marginTop: 32 }}
        value={distance}
        max={4}
        step={1}
        marks
        labelDisplay="on"
        valueLabelFormat={(_, position) => `${distances[position] ?? ''} miles`}
        onChange={(_, value) => setDistance(value)}
      />
      <Slider aria-label="Price" value={price} onChange={(_, value) => setPrice(value)} />
      <Slider aria-label="Off" value={40} disabled />
    </>
  );
}

export const preview = { title: 'Slider', Component: Sliders };
