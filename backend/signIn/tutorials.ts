import type { Both } from '../inLanguage.ts';
import type { Drawing } from '../pictures/drawings/drawing.ts';
import { strawberry } from '../pictures/drawings/fruit.ts';
import { card, gift, phone, store } from '../pictures/drawings/places.ts';
import { carrots } from '../pictures/drawings/vegetables.ts';
import { cardAnimation } from './cardAnimation.ts';

interface TutorialPage {
  title: Both;
  text: Both;
  shows: Drawing;
  /** The address of an animation, in place of the drawing. */
  animation?: string;
}

interface ExampleTutorial {
  title: Both;
  pages: readonly TutorialPage[];
}

/** In the order in which they follow each other. Their ids count from 1. */
export const tutorials: readonly ExampleTutorial[] = [
  {
    title: ['Twoja karta', 'Your card'],
    pages: [
      {
        title: ['Karta jest w telefonie', 'Your card is on your phone'],
        text: ['Otwórz aplikację i pokaż kod przy kasie.', 'Open the app and show the code at the till.'],
        shows: card,
        animation: cardAnimation,
      },
      {
        title: ['Działa też bez internetu', 'It works without the internet too'],
        text: ['Także tam, gdzie nie ma zasięgu.', 'Even where there is no signal.'],
        shows: phone,
      },
    ],
  },
  {
    title: ['Twoje okazje', 'Your offers'],
    pages: [
      {
        title: ['Okazje wybrane dla Ciebie', 'Offers chosen for you'],
        text: ['Co tydzień nowe, z tego, co lubisz.', 'New every week, based on what you like.'],
        shows: strawberry,
      },
      {
        title: ['Rabat liczy się sam', 'Your discount is automatic'],
        text: ['Wystarczy karta przy kasie.', 'All it takes is the card at the till.'],
        shows: gift,
      },
      {
        title: ['Gazetki zawsze pod ręką', 'Leaflets always at hand'],
        text: ['Przejrzyj je, zanim wyjdziesz z domu.', 'Look through them before you leave home.'],
        shows: carrots,
      },
    ],
  },
  {
    title: ['Twój sklep', 'Your store'],
    pages: [
      {
        title: ['Wybierz swój sklep', 'Choose your store'],
        text: ['Pokażemy, co i kiedy w nim kupisz.', 'We’ll show you what you can buy there, and when.'],
        shows: store,
      },
    ],
  },
];
